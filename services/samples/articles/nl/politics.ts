import type { Story } from "../../story.ts";

/**
 * Fields after a vertical bar are positional and may stop early: the quotation in 10301 gives a
 * speaker only, the one in 10303 a speaker and a role. Keep the figures in step when editing. The
 * list in 10301 adds up to its title: 780 + 640 + 410 + 1,100 + 1,270 million is 4.2 billion. Its
 * 640 million returns in the intro of 10303, and its 1.27 billion in opinion piece 10401. In 10304
 * the limit is 25 metres and the sign stands at 25.40, which gives the 40 centimetres in the intro
 * and the closing quotation.
 */
export const politics: Story[] = [
  {
    id: 10301,
    section: "politics",
    hours: 1,
    by: ["inez"],
    picture: "parliament | De onderhandelaars verlieten het parlement om tien voor vijf.",
    title: "Regering vindt na nacht onderhandelen 4,2 miljard",
    intro:
      "Om tien voor vijf vanmorgen lag er een akkoord over de begroting. Accijnzen stijgen, de jobkorting blijft en één minister heeft iets uit te leggen.",
    badge: { label: "Breaking", color: "#0B5D57" },
    tags: ["begroting: Begroting"],
    text: `
De koffie was op om drie uur, de zalm om vier, het geduld ergens daartussenin. Maar om tien voor vijf stapte de premier naar buiten met één A4'tje: 4,2 miljard euro aan besparingen en nieuwe inkomsten.

- Accijnzen op tabak en frisdrank: 780 miljoen
- Strengere controle op managementvennootschappen: 640 miljoen
- Minder externe adviseurs: 410 miljoen
- Uitgestelde legeraankopen: 1,1 miljard
- Diverse, en dat is het woord dat er staat: 1,27 miljard

De jobkorting voor lage lonen overleeft. Dat was de eis van twee van de vier partijen. In ruil verdwijnt de verlaagde btw op renovaties van woningen jonger dan vijftien jaar.

> Niemand krijgt wat hij wilde. Dat is de definitie van een begroting. | Staatssecretaris Hugo Pauwaert

Het akkoord gaat donderdag naar het parlement. De post "diverse" zal daar vermoedelijk langer duren dan de rest samen.
`,
  },
  {
    id: 10302,
    section: "politics",
    hours: 7,
    by: ["tuur"],
    picture: "factory | De metaalsector nam dit kwartaal 2.100 mensen aan.",
    title: "Economie groeit 0,4 procent, dubbel zo snel als gedacht",
    intro:
      "De industrie trekt aan, de bouw blijft achter en de Belg spaart alsof er morgen iets misgaat.",
    sources: ["Instituut voor Prijzen en Lonen"],
    text: `
Het Instituut voor Prijzen en Lonen rekende op 0,2 procent. Het werd 0,4. Voor een land dat groeicijfers achter de komma telt, is dat een verdubbeling.

De verrassing komt uit de fabrieken. Chemie en metaal produceerden 1,3 procent meer dan in de zomer. De bouw kromp voor het vijfde kwartaal op rij.

Opvallend is wat gezinnen níét doen. Ze verdienen meer, maar de spaarquote klom naar 14,8 procent, het hoogste peil buiten de pandemie. "Mensen hebben geld en geen zin," vat hoofdeconoom Sofie Renard samen.

Voor volgend jaar houdt het instituut zijn voorspelling op 1,1 procent. De vorige drie keer zat het er telkens 0,3 naast, twee keer te laag.
`,
  },
  {
    id: 10303,
    section: "politics",
    hours: 35,
    by: ["inez", "tuur"],
    picture: "office | Steeds meer zelfstandigen werken via een vennootschap.",
    title: "Wat de jacht op managementvennootschappen echt opbrengt",
    over: "Analyse",
    intro:
      "De regering schrijft 640 miljoen in de boeken. De vorige vier keer kwam er gemiddeld een derde van binnen.",
    type: "analyse",
    locked: true,
    text: `
Er bestaan in dit land 214.000 vennootschappen met precies één werkende vennoot en één grote klant. Sinds 2009 probeerde elke regering ze te belasten alsof ze werknemers waren. Elke regering schreef er een bedrag bij, en geen enkele haalde het.

## Het probleem met streng

Zodra een regel verandert, verandert de vennootschap. Een tweede klant voor twee dagen per jaar, een echtgenote als bestuurder, een huurcontract voor de garage. Accountants noemen dat onderhoud.

% 34% | Gemiddelde opbrengst | van wat vier regeringen vooraf begrootten

Het nieuwe voorstel pakt het anders aan. Niet het aantal klanten telt, maar wie de laptop betaalt. Wie werkt op materiaal van de klant, wordt vermoed in dienst te zijn.

> Ik verwacht een recordverkoop van laptops in december. | Nele Cappoen | fiscalist

De administratie krijgt er 120 controleurs bij. Tegen het tempo van vandaag hebben ze 31 jaar nodig om elke vennootschap één keer te bezoeken.

@editorial 10401 | Het commentaar
`,
  },
  {
    id: 10304,
    section: "politics",
    hours: 80,
    by: ["inez"],
    picture: "court | Het Hof deed uitspraak na elf jaar procedure.",
    title: "Gemeente moet 3.100 parkeerboetes terugbetalen om één ontbrekend bord",
    intro:
      "Een gepensioneerde landmeter mat de afstand tussen twee borden. Het scheelde 40 centimeter.",
    text: `
Boetes zijn pas geldig als het bord binnen 25 meter van de eerste parkeerplaats staat. In de Molenstraat stond het op 25 meter en 40 centimeter. Dat stelde Roger Haesaert vast, 71 jaar, met een meetwiel uit zijn vorige leven.

De rechter gaf hem na elf jaar gelijk. De gemeente betaalt 3.100 boetes terug, samen 178.000 euro, met rente.

Haesaert zelf krijgt 55 euro. "Het ging me niet om het geld," zegt hij. "Het ging me om de 40 centimeter."
`,
  },
  {
    id: 10305,
    section: "politics",
    hours: 130,
    by: ["hans"],
    picture: "datahall | Het datacenter diende zijn aanvraag in om 8.02 uur.",
    title: "Wie krijgt de laatste megawatt?",
    intro:
      "Een bakkerij, een datacenter en een ziekenhuis vroegen op dezelfde dag een zwaardere aansluiting. Er was stroom voor één.",
    locked: true,
    text: `
Op de kaart van netbeheerder Voltbaan kleurt de streek rond Geel dieprood. Rood betekent: vol tot 2031. Wie er een fabriek wil uitbreiden, mag dat, zolang ze geen stroom nodig heeft.

In september kwamen er op één dag drie aanvragen binnen. Het ziekenhuis wil een tweede scanner. De bakkerij wil van gas naar elektriciteit. Het datacenter wil, zoals datacenters dat willen, alles.

## Eerst komt, eerst maalt

De wet is kort: wie eerst aanvraagt, is eerst aan de beurt. Het datacenter was er om 8.02 uur, het ziekenhuis om 8.40 uur. De bakker sliep nog, want die werkt 's nachts.

De minister van Energie wil dat veranderen met een puntensysteem. Zorg krijgt tien punten, voeding zes, rekenkracht twee. Advocaten verheugen zich al.

> Straks moet een rechter beslissen of een croissant vitaler is dan een server. | Bavo Smits | advocaat energierecht

Intussen vonden de drie zelf een oplossing. Het datacenter draait 's nachts, wanneer het koel is. De bakker ook, maar die kreeg de restwarmte voor zijn rijskast.
`,
  },
];
