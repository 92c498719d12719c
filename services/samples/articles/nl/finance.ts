import type { Story } from "../../story.ts";

export const finance: Story[] = [
  {
    id: 10701,
    section: "finance",
    hours: 6,
    by: ["pieter"],
    picture: "home | Een vaste rente is vandaag goedkoper dan een variabele.",
    title: "Herfinancieren loont weer, maar niet voor wie u denkt",
    intro:
      "De hypotheekrente zakte onder 2,9 procent. Wie in 2023 leende, wint duizenden euro's. Wie in 2024 leende, verliest er.",
    badge: { label: "Reken mee", color: "#2B4C7E" },
    locked: true,
    tags: ["wonen: Wonen", "lenen: Lenen"],
    text: `
Een nieuwe lening kost niet alleen rente. Er zijn drie maanden wederbelegging, een notaris, een schatter en een bankier die plots heel vriendelijk is. Samen gemiddeld 4.700 euro op een krediet van 200.000.

Om dat terug te verdienen, moet de nieuwe rente minstens 0,8 procentpunt lager liggen. Wie eind 2023 tekende tegen 3,9 procent, zit goed. Wie een halfjaar later 3,4 procent kreeg, houdt best wat hij heeft.

% 0,8 punt | De vuistregel | kleiner verschil? Laat het krediet met rust

## Bel eerst, dreig later

Vier op de tien banken verlagen de rente voor een bestaande klant als die een bod van een ander op tafel legt. Dat kost 300 euro dossierkosten in plaats van 4.700.

- Vraag schriftelijk om een voorstel
- Leg er één ander bod naast
- Wacht tot donderdag: dan vergadert het kredietcomité

"Klanten denken dat ze om een gunst vragen," zegt kredietmakelaar Inge Wellens. "Voor de bank is het gewoon goedkoper dan u verliezen."
`,
  },
  {
    id: 10702,
    section: "finance",
    hours: 22,
    by: ["pieter"],
    picture: "money | Eén op de drie gezinnen heeft minder dan een maand loon opzij.",
    title: "Hoeveel geld hoort er op een spaarboekje? Minder dan u hebt",
    intro:
      "Zes maanden loon, zegt het boekje. Drie dingen die stuk kunnen gaan, zegt een budgetcoach. Dat blijkt nauwkeuriger.",
    text: `
De klassieke regel is zes maandlonen. Voor een ambtenaar is dat te veel, voor een zelfstandige te weinig en voor wie in een oud huis woont een gok.

Budgetcoach Mira Verstreken draait het om. Schrijf op wat er dit jaar stuk kan gaan: de ketel, de auto, een tand. Tel de drie duurste op. Dat bedrag hoort op het boekje. Bij een doorsnee gezin is dat 11.000 euro.

De rest mag aan het werk. Op een termijnrekening van een jaar levert 10.000 euro nu 215 euro op, na belasting.

@story 10405 | Een econoom denkt daar anders over: 'Spaarders zijn geen lafaards'
`,
  },
  {
    id: 10703,
    section: "finance",
    hours: 90,
    by: ["pieter"],
    picture: "road | Een auto is een schenking, een envelop niet.",
    title: "Schenken met de kerst: wat mag onder de boom en wat niet?",
    intro:
      "Een envelop voor een kleinkind is geen schenking, een auto wel. En wat met een gouden munt?",
    text: `
De fiscus kent een "gebruikelijk geschenk": iets wat past bij de gelegenheid en bij uw vermogen. Voor de ene grootouder is dat 50 euro, voor de andere 5.000. Daar betaalt niemand belasting op.

Groter? Dan hebt u twee wegen. Via de notaris kost het 3 procent en bent u klaar. Via een overschrijving kost het niets, maar moet u nog vijf jaar leven.

Voor een gouden munt geldt: overhandigen mag, maar schrijf een briefje. Zonder datum begint de vijf jaar nooit te lopen.
`,
  },
  {
    id: 10704,
    section: "finance",
    hours: 160,
    by: ["pieter"],
    picture: "villa | Op zonnige middagen is stroom soms gratis.",
    title: "Vijf keer per maand gratis wassen: zo werkt een dynamisch stroomcontract",
    intro:
      "Wij lieten drie gezinnen een jaar lang leven volgens de stroomprijs. Eén won 410 euro, één verloor zijn geduld.",
    locked: true,
    text: `
Met een dynamisch contract verandert de stroomprijs elk uur. Op 64 middagen was hij dit jaar nul of lager. Op 19 winteravonden kostte een uur koken evenveel als een pizza.

Het gezin Maes, met een elektrische wagen en een boiler op een tijdklok, hield 410 euro over. Het gezin Ouali, zonder wagen, won 35 euro. Student Lars verloor er 20, "maar ik ben wel de enige met droge was op zondag".

% 64 | Middagen met gratis stroom | vorig jaar waren het er 41

De conclusie is dus niet wie oplet, wint. De conclusie is: wie iets groots heeft dat kan wachten, wint.
`,
  },
  {
    id: 10705,
    section: "finance",
    hours: 28,
    by: ["pieter"],
    picture: "money | Twintig lessen, waarvan drie dure.",
    title: "Twintig dingen die we dit jaar over geld leerden",
    intro: "Een jaar lang beantwoordden we lezersvragen. Dit bleef hangen.",
    text: `
**1.** Wie zijn wachtwoord op een briefje schrijft en het briefje in de koelkast legt, wordt zelden bestolen. Wel vaak uitgelachen.

**2.** Een korting van 50 procent op iets wat u niet nodig hebt, is een uitgave van 50 procent.

**3.** Banken antwoorden het snelst op vrijdag, tussen drie en vier.

**4.** De duurste verzekering is de tweede voor hetzelfde risico. Eén op de zes gezinnen heeft er zo een.

**5.** Goud brengt geen rente op. Mensen vergeten dat, want het blinkt.

**6.** Een indexfonds is saai. Dat is het product.

**7.** Wie zijn energiecontract elk jaar vergelijkt, verdient 190 euro per uur. Het duurt ook een uur.

**8.** Een testament kost minder dan een ruzie.

**9.** Kinderen leren sparen als ze zien waarvoor. Een glazen pot wint van een app.

**10.** De helft van alle abonnementen wordt in januari gestart. De andere helft wordt in januari betreurd.

**11.** Vraag nooit aan een kapper of u een kapper nodig hebt, en nooit aan een verkoper of het nu een goed moment is.

**12.** Een tweede verblijf is een eerste verblijf met twee daken.

**13.** Dividend is geen cadeau. Het komt uit uw eigen zak, aan de andere kant.

**14.** Wie elke dag naar zijn beleggingen kijkt, ziet in 47 procent van de gevallen verlies. Wie één keer per jaar kijkt, in 24 procent.

**15.** De goedkoopste auto is die van vorig jaar, tot hij die van tien jaar geleden is.

**16.** Een pensioen begint niet op 67. Het begint op de dag dat u voor het eerst denkt: later.

**17.** Notarissen geven gratis raad. Het eerste gesprek kost niets, en bijna niemand weet het.

**18.** Geld uitlenen aan familie kan, als u het in uw hoofd al hebt weggegeven.

**19.** Crypto kwam dit jaar in 311 vragen voor. Het antwoord was 311 keer: hoeveel kunt u missen?

**20.** De beste financiële beslissing van onze lezers was, volgens henzelf, een partner die ook wel eens een boterham meeneemt.
`,
  },
];
