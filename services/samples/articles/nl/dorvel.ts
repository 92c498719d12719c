import type { Story } from "../../story.ts";

/** The sample articles about technology, innovation and work. */
export const dorvel: Story[] = [
  {
    id: 10801,
    section: "tech",
    hours: 4,
    by: ["salma"],
    picture: "data | Een rij servers in Zaventem. De blauwe lampjes betekenen niets.",
    title: "De assistent die nee leerde zeggen",
    intro:
      "Novarca liet zijn digitale helper een jaar lang alles doen wat klanten vroegen. Dat bleek het probleem.",
    tags: ["ai: Artificiële intelligentie"],
    readMore: true,
    text: `
Een klant vroeg om korting en kreeg ze. Een andere vroeg om excuses en kreeg er elf. Toen iemand om een gedicht over zijn factuur vroeg, duurde het gesprek veertig minuten.

Softwarebedrijf **Novarca {NVRC}** herschreef zijn assistent. De nieuwe versie zegt in één op de zes gesprekken nee. De tevredenheid steeg van 6,8 naar 8,1.

> Mensen willen geen ja. Mensen willen weten waar ze aan toe zijn. | Stijn Aelvoet | productleider bij Novarca

De assistent werkt nu bij negentien energieleveranciers en één uitvaartonderneming. Bij die laatste dicht hij nog wel.

@related 10802 10805
`,
  },
  {
    id: 10802,
    section: "tech",
    hours: 46,
    by: ["salma"],
    picture: "office | Het team achter de Trage Laptop, voor één keer zonder.",
    title: "Dit bedrijf verkoopt laptops die trager zijn, en dat is de bedoeling",
    intro:
      "Geen meldingen, geen video, een scherm als papier. De Trage Laptop kost 640 euro en is uitverkocht tot april.",
    text: `
Hij start in elf seconden en kan daarna bijna niets. Schrijven, rekenen, mailen op drie vaste momenten per dag. Wie een film wil kijken, krijgt een boekentip.

Oprichter Maarten Gijsemans maakte er eerst vijftig, voor vrienden die een proefschrift moesten afwerken. Intussen zijn het er 7.000. De helft van de kopers is jonger dan dertig.

Grote merken belden al om een overname te bespreken. Gijsemans las de mails om vijf uur.
`,
  },
  {
    id: 10803,
    section: "innovation",
    hours: 20,
    by: ["salma"],
    picture: "factory | De proefopstelling in Ruien slaat warmte op in zand.",
    title: "Een silo vol heet zand verwarmt 800 huizen",
    intro:
      "In Ruien slaat een oude energiecentrale zomerwarmte op voor de winter. De grondstof komt van de bouwmarkt.",
    lead: "video",
    text: `
@video 831

Zand van 600 graden koelt in een goed geïsoleerde silo elke dag een halve graad af. Vul hem in augustus met goedkope zonnestroom en er is in januari nog genoeg over voor een woonwijk.

Onderzoekers van de Scheldehogeschool bouwden de silo in de koeltoren van een stilgelegde centrale. Hij kostte 3,4 miljoen euro, een tiende van een batterij met dezelfde inhoud.

@image construction | De silo in aanbouw: 12 meter zand, 80 centimeter isolatie. | Scheldehogeschool | 16/9

Er is één nadeel. Zand geeft warmte terug, geen stroom. "Niemand heeft ooit geklaagd over een warme douche," zegt projectleider Annelies Maertens.
`,
  },
  {
    id: 10804,
    section: "innovation",
    hours: 85,
    by: ["salma"],
    picture: "laboratory | Schimmeldraden binden houtsnippers tot een paneel.",
    title: "Isolatie uit champignonafval doorstaat brandproef",
    intro: "Na veertig minuten vlam was het paneel zwart aan de ene kant en lauw aan de andere.",
    text: `
Elke week gooien telers in de Noorderkempen 600 ton stro weg waar champignons op groeiden. Zwamwand perst er platen van, gebonden door de schimmel zelf.

De brandproef was de laatste horde. Norm: dertig minuten. Resultaat: veertig, waarna de meettoestellen smolten.

De eerste 200 woningen worden in de lente geïsoleerd. Ze ruiken de eerste week naar bos.
`,
  },
  {
    id: 10805,
    section: "hr",
    hours: 11,
    by: ["griet"],
    picture: "office | Op dinsdag zit iedereen op kantoor. Daarom.",
    title: "Schaf de dinsdag af",
    intro:
      "Thuiswerkers komen allemaal op dezelfde dag naar kantoor. Eén bedrijf verlootte de dagen, en kreeg er een kwart vergaderzalen bij.",
    text: `
Op dinsdag is de parking vol, de koffie op en elke vergaderzaal bezet door iemand die belt. Op vrijdag telt de receptionist plafondtegels.

Verzekeraar Caromonde {CARM} deelde zijn 1.800 medewerkers in vier kleuren in. Elke kleur heeft twee vaste dagen, en die schuiven elk kwartaal op. De bezetting daalde van 104 naar 71 procent, zonder dat er iemand vaker thuisbleef.

De weerstand duurde drie weken. Daarna ontdekte men collega's van wie men dacht dat ze vertrokken waren.
`,
  },
  {
    id: 10806,
    section: "hr",
    hours: 64,
    by: ["ruben"],
    picture: "factory | Een loonbriefje past tegenwoordig op een scherm. De uitleg niet.",
    title: "Wat er gebeurt als iedereen elkaars loon kent",
    intro:
      "Machinebouwer Haesendonck hing alle lonen aan het prikbord. Er volgden twee ontslagen, negen opslagen en verrassend veel rust.",
    locked: true,
    text: `
Zaakvoerder Els Haesendonck had het drie jaar uitgesteld. In maart hing ze de lijst op: 146 namen, 146 bedragen, het hare bovenaan.

De eerste dag werd er weinig gelast. De tweede dag stonden er negen mensen aan haar deur. Zeven hadden gelijk. Twee verkopers vertrokken, omdat hun bedrag volgens hen niet uit te leggen viel. "Dat klopte," zegt ze.

% 38.000 euro | Kosten van de correcties | per jaar, op een loonmassa van 8,1 miljoen

Een jaar later is het verloop gehalveerd. De lijst hangt er nog. Niemand kijkt er meer naar, behalve sollicitanten.
`,
  },
];
