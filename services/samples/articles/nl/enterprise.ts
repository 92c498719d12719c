/*
 * Holds Dutch business articles as plain data: one exported array, with no functions and no work
 * at load beyond building the objects. The import is type-only, so it is erased and this module
 * loads nothing else at run time. An entry pairs metadata with a body in a template literal, where
 * the first characters of a line mark its kind: `##` a heading, `>` a quote, `@` a command with
 * arguments. Entries refer to one another by numeric id inside that text. Two section values
 * occur, enterprise and growth, so the export name does not tell which section an entry carries.
 */
import type { Story } from "../../story.ts";

export const enterprise: Story[] = [
  {
    id: 10501,
    section: "enterprise",
    hours: 5,
    by: ["ruben"],
    picture: "shop | De bakkerij van Ine Wuyts, gered door een machine.",
    title: "Bakker met elf dagen geld vond redding in een deegmachine",
    intro:
      "Ine Wuyts had 9.400 euro op de rekening en een oven die het begaf. Ze leende geen geld voor een nieuwe oven, maar voor iets anders.",
    tags: ["starters: Starters"],
    readMore: true,
    text: `
"Elf dagen," zegt Ine Wuyts. "Zo lang konden we nog meel kopen." De oven van bakkerij Wuyts in Mechelen had het op een vrijdag begeven, de bank belde op maandag.

Iedereen raadde haar een nieuwe oven aan: 85.000 euro, levertijd vier maanden. Wuyts deed iets anders. Ze huurde de oven van een collega die 's nachts stilstond en kocht tweedehands een machine die deeg 48 uur op temperatuur houdt.

> Ik verkocht geen brood meer van vannacht. Ik verkocht brood van eergisteren, en het was beter. | Ine Wuyts | bakker

Langer gerezen deeg verteert makkelijker en blijft twee dagen langer vers. Intussen levert ze aan 31 winkels en drie ziekenhuizen. De omzet verdrievoudigde in anderhalf jaar tot 2,6 miljoen euro.

@audio 475 | Luister naar het volledige gesprek in Hoofdzaak

De oude oven staat er nog. Er liggen kookboeken in.

@related 10502 10505
`,
  },
  {
    id: 10502,
    section: "enterprise",
    hours: 30,
    by: ["griet"],
    picture: "office | Een overname begint zelden met een cijfer.",
    title: "Zeven vragen die een koper nooit stelt, maar wel had moeten stellen",
    intro:
      "De jaarrekening klopt, de machines draaien, de handtekening staat. Pas daarna blijkt dat de beste klant de schoonbroer was.",
    locked: true,
    text: `
Drie op de tien bedrijven die van eigenaar wisselen, verliezen binnen twee jaar hun grootste klant. Geen enkele boekhouding voorspelt dat. Deze vragen wel.

## 1. Wie belt de klant als er iets misgaat?

Is dat de verkoper zelf, op zijn eigen gsm, dan koopt u geen klantenbestand maar een telefoonnummer.

## 2. Wat gebeurt er als Rosette ziek is?

Elk bedrijf heeft een Rosette. Zij weet waar de sleutels liggen en waarom factuur 2019-44 nooit verstuurd werd. Praat met haar voor u tekent.

## 3. Welke machine wordt nooit uitgezet?

En waarom niet? Het antwoord is meestal: omdat ze dan niet meer start.

## 4. Hoeveel voorraad staat er achteraan?

Voorraad vooraan is geld. Voorraad achteraan is geschiedenis.

De overige drie vragen gaan over de verkoper zelf. Waarom nu? Waarom ik? En: wat gaat u maandag doen? Wie op die laatste geen antwoord heeft, staat dinsdag weer in de werkplaats.
`,
  },
  {
    id: 10503,
    section: "growth",
    hours: 16,
    by: ["salma"],
    picture: "field | De robot van Akkerbij wiedt tussen de wortelen.",
    title: "Wiedrobot uit Roeselare haalt 12 miljoen op",
    intro:
      "Akkerbij verkoopt geen machines maar onkruidvrije hectaren. Boeren betalen pas als het veld schoon is.",
    tags: ["starters: Starters", "landbouw: Landbouw"],
    text: `
De robot van Akkerbij weegt 90 kilo, rijdt op zonne-energie en heeft een hekel aan melde. Dertig exemplaren trokken deze zomer door West-Vlaamse wortelvelden. Volgend jaar worden het er 200, dankzij 12 miljoen euro van drie fondsen.

Het slimste aan de robot is de factuur. Boeren kopen hem niet. Ze betalen 240 euro per hectare, en alleen als er na afloop minder dan vijf onkruidjes per vierkante meter staan.

"We tellen samen," zegt oprichter Jonas Decuypere. "Dat is soms een lange wandeling."
`,
  },
  {
    id: 10504,
    section: "growth",
    hours: 62,
    by: ["ruben"],
    picture: "home | Een verwarmingsketel wordt warmtepomp in één dag.",
    title: "Zij installeren warmtepompen zoals anderen keukens verkopen",
    intro:
      "Warmhof groeit 300 procent per jaar met een belofte die de sector onmogelijk noemde: klaar voor het avondeten.",
    text: `
Om acht uur stopt de bestelwagen, om zes uur 's avonds is het huis warm en het gas weg. Voor het eerst, zegt Warmhof, hangt een warmtepomp er in één dag.

Het geheim zit in een loods in Genk, waar elke installatie vooraf wordt opgebouwd op een houten plaat met de maten van de echte muur. In het huis is het dan vooral hangen en aansluiten.

Warmhof plaatste dit jaar 1.900 toestellen. Winst is er nog niet. "Dat komt in 2027," zegt medeoprichter Farah Idrissi. "En anders komt er iemand met een scherper potlood."
`,
  },
  {
    id: 10505,
    section: "enterprise",
    hours: 118,
    by: ["hans"],
    picture: "factory | De weverij telt zes getouwen en één opvolger.",
    title: "De laatste weverij van Ronse heeft een erfgenaam gevonden op een vlooienmarkt",
    intro:
      "Geen van de drie kinderen wilde de zaak. Toen kocht een 26-jarige ingenieur een deken en vroeg wie ze had gemaakt.",
    text: `
Marcel Vandenabeele (79) zette zijn bedrijf drie keer te koop. Er kwamen twee projectontwikkelaars en een man die er een padelhal in zag.

Toen stond Emma Fastré voor zijn kraam met een deken in haar handen. Ze telde de draden. "Achttien per centimeter," zei ze. Marcel telde na. Het klopte.

Ze werkt nu een jaar mee, tegen een loon dat ze halveert in ruil voor aandelen. Over vier jaar is de weverij van haar. De dekens kosten intussen 340 euro en gaan naar Kopenhagen en Tokio.

> Ik had een koper gezocht. Ik had een klant moeten zoeken. | Marcel Vandenabeele | wever
`,
  },
];
