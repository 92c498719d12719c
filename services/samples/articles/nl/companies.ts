/*
 * Defines Dutch sample business stories as a static array, ordered by rising hours from 2 to 98
 * and all filed under the same section. The records differ in how many optional fields they fill:
 * 10201 carries mobile texts, a badge, tags and sources, while 10204 gets by with little more than
 * a picture, title, intro and body. Bodies link stories by id, and those links cross array
 * boundaries: 10201 relates to 10202, which is here, and to 10104, which is not. An id therefore
 * has to be looked up across the combined articles, and renumbering one means searching the body
 * strings as well.
 */
import type { Story } from "../../story.ts";

export const companies: Story[] = [
  {
    id: 10201,
    section: "companies",
    hours: 2,
    updated: 1,
    by: ["ruben"],
    picture: "harbour | De loodsen van Stavoort op de linkeroever van Antwerpen. | Hanne Priem",
    title: "Stavoort biedt 900 miljoen op Antwerpse loodsen van concurrent",
    mobile: {
      title: "Stavoort biedt 900 miljoen op loodsen",
      intro: "Het vastgoedbedrijf wil in één klap de grootste van de haven worden.",
    },
    over: "Overname",
    intro:
      "Het beursgenoteerde vastgoedbedrijf wil met één handtekening de grootste verhuurder van de haven worden. De verkoper heeft tot eind januari om na te denken, en een minnaar achter de hand.",
    badge: { label: "Exclusief" },
    tags: ["overname: Overnames", "vastgoed: Vastgoed"],
    sources: ["Stavoort", "Havenkamer Schelde"],
    readMore: true,
    text: `
Zondagavond, even na tien uur, kregen de bestuurders van familiebedrijf Keersmaekers Logistiek {KEER} een mail met een bijlage van vier bladzijden. Het bod: 900 miljoen euro, in geld, voor 38 loodsen en de grond eronder. De afzender: Stavoort {STAV}, dat tot vorig jaar nog huurder was van twee van die loodsen.

De beurs had maandag een halfuur nodig om te beslissen of ze het een goed idee vond. Het aandeel opende 3 procent lager en sloot 2 procent hoger.

## Water onder de muren

Wat Stavoort koopt, is niet het beton. Elf van de loodsen liggen aan dieper water, en vergunningen voor nieuwe kades worden al zes jaar niet meer uitgereikt. "Dit is de laatste grote kavel die ooit te koop zal staan," zegt iemand die het dossier kent.

@image harbour | Elf loodsen liggen aan water dat diep genoeg is voor zeeschepen. | Hanne Priem | 16/9

De prijs komt neer op 24 keer de jaarlijkse huur. Dat is fors. Vergelijkbare panden in het binnenland wisselen van eigenaar voor 17 tot 19 keer de huur.

% 24 x | Prijs tegenover jaarhuur | in het binnenland is 18 gebruikelijk

## De neef uit Rotterdam

Keersmaekers heeft ook een andere kandidaat. Een Nederlands pensioenfonds liet in november al een bod vallen, lager maar zonder financieringsvoorbehoud. De familie, zes neven en een nicht, is verdeeld.

> Mijn grootvader kocht die grond met geleend geld en een paard. Dat geef je niet weg omdat er een komma goed staat. | Lieve Keersmaekers | bestuurder

Stavoort wil de helft van het bedrag ophalen met nieuwe aandelen. Bestaande aandeelhouders krijgen een voorkeurrecht. De hoofdaandeelhouder, de holding Zennevelt {ZENN}, heeft al toegezegd.

@related 10202 10104

Komt er een akkoord, dan moet de mededingingsautoriteit nog oordelen. Samen verhuren beide bedrijven 44 procent van de overdekte ruimte op de linkeroever. De grens waarboven de autoriteit vragen stelt, ligt op 40.
`,
  },
  {
    id: 10202,
    section: "companies",
    hours: 6,
    by: ["ruben"],
    picture: "factory | De brouwerij van Oudensteen dateert van 1911.",
    title: "Oudensteen sluit oudste brouwzaal en belooft niemand te ontslaan",
    intro:
      "Na 115 jaar gaat het vuur onder de koperen ketels uit. De 64 brouwers verhuizen naar een hal zonder ramen, dertig kilometer verderop.",
    text: `
De ketels zijn van 1911, de kranen van 1934 en de hoofdbrouwer van 1965. Alle drie gaan ze in juni met pensioen. Oudensteen {OUDS} verplaatst de productie van zijn tripel naar de nieuwe site in Lokeren.

"Elke liter uit de oude zaal kost ons 11 cent meer," zegt topman Bart Leys. "We hebben tien jaar gedaan alsof dat romantiek was."

De bonden reageren opvallend rustig. Niemand verliest zijn baan en de reistijd telt de eerste twee jaar als werktijd. Over de toekomst van het gebouw, beschermd sinds 1998, wordt nog gepraat met de stad.

@location Brouwerij Oudensteen | Kapelstraat 14 | Dendermonde | België | 51.0281 | 4.1012

Of het bier hetzelfde smaakt, moet blijken uit een blinde test met 200 stamgasten. De uitslag is niet bindend.
`,
  },
  {
    id: 10203,
    section: "companies",
    hours: 12,
    by: ["salma", "ruben"],
    picture: "woman | Marijke Tanghe, financieel directeur van Silvenne.",
    title: "'We bouwen geen fabriek, we bouwen tijd'",
    over: "Interview",
    intro:
      "Marijke Tanghe, de financiële baas van chipbouwer Silvenne, over een investering van 2,3 miljard, de week waarin alles bijna misging en het geluk van een trage concurrent.",
    type: "interview",
    locked: true,
    readMore: true,
    text: `
**U geeft 2,3 miljard uit aan een fabriek die in 2029 klaar is. Slaapt u nog?**

"Beter dan in de twee jaar waarin we níét beslisten. Een fabriek is in onze sector geen gebouw, het is een voorsprong. Wie vandaag begint, levert in 2029. Wie volgend jaar begint, levert in 2031, want dan zijn de machines uitverkocht."

**Uw schuld verdubbelt wel.**

"Van bijna niets naar niet veel. We lenen twee keer onze jaarwinst. Ik ken gezinnen die acht keer hun jaarloon lenen voor een keuken met een huis errond."

> De duurste beslissing van mijn loopbaan was er een die we negen maanden uitstelden. | Marijke Tanghe

## De week van de pomp

**In maart lag de productie zes dagen stil.**

"Door een pomp van 4.000 euro. De leverancier was failliet, de reserve lag in een container op zee. We hebben er uiteindelijk een teruggekocht van een museum. Dat is geen grap. Sindsdien hebben we van alles twee, en van pompen vijf."

% 6 dagen | Stilstand in maart | kostprijs: 31 miljoen euro

**Uw grootste concurrent stelt zijn nieuwe fabriek uit. Opluchting?**

"Ik gun iedereen het beste, maar niet allemaal tegelijk."

@story 10101 | Lees ook: zo reageerde de beurs op de cijfers van Silvenne

**Wat vraagt u van de regering?**

"Stroom. Geen subsidie, geen lintje. We hebben 90 megawatt nodig en er is 60 beloofd. De rest is een formulier."

@related 10101 10803
`,
  },
  {
    id: 10204,
    section: "companies",
    hours: 31,
    by: ["ruben"],
    picture: "food | Spinazie gaat in Ardooie binnen drie uur van het veld naar de vriezer.",
    title: "Duinhof verkoopt spinazie aan de ruimtevaart",
    intro:
      "Een West-Vlaamse diepvriesfabriek levert 400 kilo gevriesdroogde groenten voor een vlucht van negen maanden. De marge is uitstekend, het volume iets minder.",
    text: `
Het grootste contract is het niet: 400 kilo spinazie, erwten en prei, verpakt per 60 gram. Maar bij Duinhof {DUIN} hangt de bestelbon ingelijst in de kantine.

"We hebben twee jaar getest op één vraag: smaakt het ook als je niet kunt ruiken?" zegt hoofd ontwikkeling Tineke Bossuyt. In gewichtloosheid zit de neus potdicht. Het antwoord was nootmuskaat. Veel nootmuskaat.

De bestelling brengt 210.000 euro op, of 525 euro per kilo. In de supermarkt doet Duinhof er 2,10 euro voor.
`,
  },
  {
    id: 10205,
    section: "companies",
    hours: 55,
    by: ["hans"],
    picture: "train | Een nieuw treinstel van Tramonto op het testspoor.",
    title: "Tramonto levert 80 treinen te laat en krijgt er 40 bij besteld",
    intro:
      "De spoorwegmaatschappij is boos, rekent een boete aan en tekent dan een nieuw contract. Er is namelijk niemand anders.",
    text: `
Veertien maanden vertraging, 62 miljoen euro boete en een strenge brief. Daarna: een vervolgbestelling van 40 treinstellen, goed voor 510 miljoen euro. Zo gaat het als een markt drie aanbieders telt en twee ervan vol zitten.

Tramonto {TRMO} wijt de achterstand aan deuren. De leverancier van het sluitmechanisme ging over de kop, en een trein zonder deuren krijgt geen vergunning.

> Wij hadden de treinen. We hadden de rails. We hadden 1.280 gaten in de zijkant. | Paolo Verhaegen | topman van Tramonto

Het nieuwe contract bevat een clausule die in de sector nog niemand zag: bij elke maand vertraging krijgt de klant een trein gratis in bruikleen. Een oude, dat wel.
`,
  },
  {
    id: 10206,
    section: "companies",
    hours: 98,
    by: ["ruben"],
    picture: "shop | Lindeval opende dit jaar elf buurtwinkels.",
    title: "Lindeval schrapt zelfscankassa's in helft van winkels",
    intro:
      "De supermarktketen rekende uit wat de machines echt kosten. Het antwoord zat in de vleesafdeling.",
    text: `
Vier jaar geleden waren ze de toekomst, volgende maand staan ze op een veiling. Lindeval {LNDV} haalt de zelfscankassa's weg uit 93 van zijn 190 winkels.

De reden is diefstal, maar niet alleen. Klanten die zelf scannen, kopen gemiddeld 12 procent minder aan de kassa: geen kauwgom, geen tijdschrift, geen praatje dat eindigt met een lotje.

In winkels met een gewone kassa verdween 0,9 procent van de omzet spoorloos. Met zelfscan was dat 2,4 procent, en bij biefstuk 7.

@tweet 1790221

De keten werft 310 kassamedewerkers aan. Ze krijgen een stoel, wat volgens de bonden "een historische doorbraak" is.
`,
  },
];
