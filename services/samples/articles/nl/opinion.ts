import type { Story } from "../../story.ts";

/**
 * Change an id together with its references: homePage lists all five, and weekend.ts names 10401
 * to 10404. Body lines start at the left margin because a template string keeps indentation, and
 * each text begins and ends with a line break. A backtick, or a dollar sign before an opening
 * brace, must be escaped in new copy. Figures are shared too: 10401 calls nearly a third of the
 * budget "diverse", which rests on story 10301 in politics.ts, where 1.27 of 4.2 billion is about
 * 30 percent. Optional fields such as over, tags and locked are simply left out, and no entry has
 * a picture.
 */
export const opinion: Story[] = [
  {
    id: 10401,
    section: "opinion",
    hours: 3,
    by: ["joris"],
    title: "De post 'diverse'",
    over: "Commentaar",
    intro:
      "Een begroting waarvan bijna een derde 'diverse' heet, is geen begroting maar een belofte met een komma.",
    type: "commentaar",
    tags: ["begroting: Begroting"],
    text: `
Er staat een mooi woord in het akkoord van vannacht. Het staat helemaal onderaan, waar men de dingen zet die men liever niet voorleest: _diverse_. Goed voor 1,27 miljard euro.

Iedereen die ooit een huishouden heeft gerund, kent die post. Ze bevat de verjaardagscadeaus, de lekkende kraan en het abonnement dat al jaren stopgezet had moeten worden. Maar in geen enkel huishouden is ze groter dan de huur.

De regering vraagt de burger om rekenschap tot op de laptop. Dat mag. Maar wie de meetlat uithaalt voor een ander, legt haar eerst langs zichzelf.

Schrijf het op, dus. Alle 1,27 miljard. En als dat niet lukt, schrijf dan op wat er wel staat: we weten het nog niet. Ook dat is een begroting. Ze is alleen korter.
`,
  },
  {
    id: 10402,
    section: "opinion",
    hours: 14,
    by: ["wout"],
    title: "Laat de rente eens met rust",
    intro:
      "Elke zes weken luisteren we naar één vergadering alsof het de weersvoorspelling is. Het echte weer hangt ergens anders.",
    type: "opinie",
    locked: true,
    text: `
Vraag een student economie naar de belangrijkste prijs in de samenleving en hij zegt: de rente. Vraag het een ondernemer en hij zegt: de stroom, de lonen, de prijs van een vierkante meter. Ik geef les aan de eerste, maar ik geloof de tweede.

Een kwart procent meer of minder verandert aan een goede investering niets. Een fabriek die alleen rendeert bij 2,25 procent en niet bij 2,50, had er nooit mogen komen.

> Wie een zaak bouwt op een kwart procent, bouwt op zand met een spreadsheet erboven.

Toch besteden we er de helft van ons economische debat aan. Dat is gemakkelijk: de rente is één getal, ze heeft een vast uur en een vrouw met een microfoon. Vergunningen hebben dat allemaal niet.

Mijn voorstel is bescheiden. Laten we de volgende vergadering overslaan, niet de bank, wij. En in dat vrijgekomen uur bellen we een gemeente om te vragen waarom een dossier negen maanden ligt.
`,
  },
  {
    id: 10403,
    section: "opinion",
    hours: 26,
    by: ["katrien"],
    title: "Mijn moeder en de app",
    over: "Stroomopwaarts",
    intro: "De bank heeft haar kantoor gesloten. Mijn moeder heeft haar horloge gelijkgezet.",
    type: "stroomopwaarts",
    salutation: "Beste bank,",
    text: `
Mijn moeder is 84 en ging elke dinsdag om tien uur naar het bankkantoor. Niet voor het geld. Voor Rita.

Rita wist hoe het met de heup was. Rita wist dat een overschrijving aan "de jongste" geen fraude was, maar een verjaardag. Sinds september is Rita een chatvenster. Het heet ook Rita. Dat was, zo begrijp ik, een idee van marketing.

"Ik heb haar gevraagd hoe het met haar man was," zegt mijn moeder. "Ze gaf me de openingsuren van een kantoor in Aalst."

Sindsdien gaat ze op dinsdag om tien uur naar de bakker. Die heeft nog een toonbank, en een mening over heupen. Het geld haalt ze eruit in broodjes.
`,
  },
  {
    id: 10404,
    section: "opinion",
    hours: 50,
    by: ["griet"],
    title: "Stop met mij te vragen hoe ik het combineer",
    intro:
      "Ik heb drie kinderen, twee bedrijven en één vraag die ik al twintig jaar krijg. Mijn medevennoot heeft er vier, en kreeg haar nooit.",
    type: "opinie",
    text: `
Vorige week zat ik in een panel over export. Vijf ondernemers, vier vragen over wisselkoersen. De vijfde was voor mij: hoe ik het allemaal combineer.

Ik heb het eens bijgehouden. In 2025 kreeg ik die vraag 31 keer. Mijn vennoot Karel, vier kinderen en een hond met suikerziekte, kreeg haar nul keer. Hij combineert ook, ik heb het gezien.

Het gaat me niet om beleefdheid. Elke minuut die ik daaraan besteed, gaat niet over mijn marges, mijn fabriek of mijn plannen in Polen. Investeerders zitten in de zaal. Zij onthouden van Karel de cijfers en van mij de agenda.

Dus, voor de volgende moderator: onze exportomzet steeg 22 procent, de zloty speelt tegen, en de jongste zit op zwemles. Dat laatste was gratis.
`,
  },
  {
    id: 10405,
    section: "opinion",
    hours: 104,
    by: ["wout"],
    title: "Spaarders zijn geen lafaards",
    intro:
      "Elk jaar krijgt de Belg te horen dat hij moet beleggen. Misschien heeft hij gewoon beter gerekend dan wij.",
    type: "opinie",
    text: `
Er staat 310 miljard euro op de spaarboekjes, en elke expert weet wat daar fout aan is. De inflatie eet het op. De beurs doet beter. De Belg is bang.

Ik heb drie jaar gezinnen bevraagd, en bang zijn ze niet. Ze zijn hun eigen verzekeringsmaatschappij. Het dak, de auto, de zoon die plots in Gent wil studeren: dat alles staat op dat boekje, en het moet er morgen af kunnen.

Haal die buffer weg en er blijft per gezin gemiddeld 12.000 euro over. Dat mag naar de beurs, graag zelfs. Maar het is geen 310 miljard. Het is minder dan een vijfde.

De rest is geen angst. Het is loodgieterij.
`,
  },
];
