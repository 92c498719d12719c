import type { Story } from "../../story.ts";

export const weekend: Story[] = [
  {
    id: 10901,
    section: "weekend",
    hours: 18,
    by: ["hans", "femke"],
    picture: "harbour | Om vier uur 's nachts werkt de haven met gefluister. | Hanne Priem",
    title: "Vierentwintig uur in de haven die nooit slaapt",
    mobile: {
      title: "24 uur in de haven",
      intro: "Een loods, een kapitein en een vrouw die containers leest als een roman.",
    },
    over: "Reportage",
    under: "Eén dag, 41 schepen en een verdwenen lading citroenen",
    intro:
      "Wie wil weten hoe het met de economie gaat, kan een rapport lezen. Of om vier uur 's nachts op een kade gaan staan, naast een vrouw met een verrekijker en een thermos.",
    type: "weekend",
    date: "Zaterdag",
    salutation: "Een dag en een nacht in de haven die nooit slaapt",
    badge: { label: "Longread", color: "#1F1F1F", textColor: "#F4C95D" },
    tags: ["haven: Haven"],
    sources: ["Havenkamer Schelde", "Halvoren"],
    text: `
Het eerste wat opvalt, is dat niemand roept. Tweehonderd mensen lossen een schip van vierhonderd meter, en je hoort alleen de kranen zuchten. "Lawaai is een fout," zegt Godelieve Smet, planner van de nacht. "Als het luid wordt, staat er iets verkeerd."

@image ship | De 'Halvoren Aurora' vervoert 18.000 containers en een bemanning van 22. | Hanne Priem | 3/2

## 04.00 uur: citroenen

Op het scherm van Smet hoort elke container een kleur te hebben. Vannacht is er een grijs. Twaalf ton citroenen uit Valencia is aan boord gegaan en er niet meer af gekomen.

> Een container verdwijnt nooit. Hij staat gewoon waar niemand kijkt. | Godelieve Smet | nachtplanner

@location Kaai 869 | Steenlandlaan 2 | Kallo | België | 51.2554 | 4.2717

## 07.30 uur: de loods

Kapitein Ward Pieters heeft 4.100 schepen binnengebracht en nog nooit zijn eigen zeilboot gevonden in de mist. Hij klimt langs een touwladder aan boord, drinkt koffie die naar diesel smaakt en zegt in een uur elf woorden. Acht daarvan zijn "langzaam".

@slider Van kade tot kraan | harbour | ship | factory | skyline

% 41 | Schepen op één dag | samen goed voor 310.000 ton

@youtube Zo draait een schip van 400 meter op een rivier van 450

## 12.00 uur: wat er in de doos zit

Vroeger zag je aan de haven wat een land kocht. Nu zie je dozen. Maar wie de lijsten leest, ziet alles: minder keukens, meer fietsen, opvallend veel piano's.

@html SCROLLYTELLING |  | large-blanco
<div data-width="640" style="font-family:sans-serif"><h3 style="margin:0 0 8px">Wat kwam er vandaag binnen?</h3><details open><summary>Eten: 38%</summary>Bananen, koffie, citroenen (op één container na).</details><details><summary>Machines: 27%</summary>Vooral onderdelen voor windmolens.</details><details><summary>Meubels: 9%</summary>Een derde minder dan vorig jaar.</details></div>

@video 830

@box 10902

@tweet 1790305

@related 10402 10403 10404

## 17.00 uur: de prijs van een doos

Een container van Shanghai naar Antwerpen kostte in de lente 1.400 dollar. Nu is dat 2.300. Rederijen zoals Halvoren {HALV} varen om, trager en vaker vol. "Mensen denken dat schepen goederen vervoeren," zegt vrachtmakelaar Yannick Proost. "Ze vervoeren tijd."

@audio 483 | Beluister dit verhaal

@ad midbanner

@editorial 10401 | Ook dit weekend

@links Het havenkaartje = /dossiers/haven | Alle schepen, nu = https://example.org/schepen

@image skyline | Vanaf de hoogste kraan zie je waar alles naartoe gaat. | Hanne Priem | 16/9

## 23.40 uur: grijs wordt groen

Vlak voor middernacht begint het scherm van Smet te knipperen. De citroenen staan op rij 44, laag 5, achter een lading badkuipen. Ze zet er een vinkje naast en schenkt de laatste koffie uit.

"Morgen weer," zegt ze. Het is dan nog elf minuten vandaag.

@html chatbox
<p>Hebt u een vraag over dit verhaal? Stel ze aan de redactie.</p>

@story 10103 | Lees ook | left

@related 10201 10103 10104
`,
  },
  {
    id: 10902,
    section: "weekend",
    hours: 19,
    by: ["hans"],
    title: "Wat is een TEU?",
    intro: "De maat van de wereldhandel in drie zinnen.",
    text: `
**Een TEU is een container van twintig voet**, of zes meter en een beetje. De meeste dozen die u op de snelweg ziet, zijn dubbel zo lang en tellen dus voor twee.

In één TEU passen 400 televisies, 48.000 bananen of, volgens de huisregels van de haven, nul personen.
`,
  },
  {
    id: 10903,
    section: "weekend",
    hours: 44,
    by: ["bas"],
    picture: "canal | De touwbaan van Frans Dierckx ligt achter de huizen aan de Rupel.",
    title: "De laatste touwslager van de Rupel",
    under: "Hij maakt drie kilometer per week en verkoopt er vier",
    intro: "Frans Dierckx is 81 en loopt elke dag zestien kilometer achteruit. Zo maak je touw.",
    type: "weekend",
    date: "Zondag",
    salutation: "De laatste touwslager van de Rupel",
    lead: "slider",
    locked: true,
    text: `
@slider De touwbaan in Boom | canal | field | harbour

Een touwbaan is 320 meter lang en drie meter breed. Aan het ene eind staat een wiel, aan het andere eind stond tot 1974 de broer van Frans. Nu staat er een haak.

Frans bindt hennep om zijn middel en wandelt achteruit. Het wiel draait, de vezels worden draad. Na 320 meter wandelt hij terug en begint opnieuw. Vijftig keer per dag.

## Achteruit vooruit

Zijn klanten zijn molenaars, circussen en één filmploeg die "iets middeleeuws" zocht. Een meter kost 9 euro. Nylon kost er 0,40.

> Nylon houdt het schip vast. Hennep weet waarom. | Frans Dierckx | touwslager

Hij zoekt al twaalf jaar een leerling. Er kwamen er zes. Vijf hielden van het idee. De zesde, Noor, 24, komt nu al sinds september. Ze liep eerst vooruit.

@related 10505 10901
`,
  },
  {
    id: 10904,
    section: "weekend",
    hours: 21,
    by: ["femke"],
    picture: "microphone | Elke ochtend om zes uur gaat de microfoon open.",
    title: "De Openingsbel: chips trekken de beurs uit het slop",
    intro:
      "In tien minuten bij met Femke Vandersteen. Vandaag: waarom de rente daalt terwijl niemand ze verlaagt.",
    type: "podcast",
    lead: "audio",
    text: `
@audio 471 | Chips trekken de beurs uit het slop

In deze aflevering hoort u strateeg Olivier Stas over de inhaalrace van fondsenbeheerders, en een luisteraar die vraagt of zijn goudmunten in de diepvries mogen.

Nieuwe afleveringen verschijnen elke werkdag om halfzeven.
`,
  },
  {
    id: 10905,
    section: "companies",
    hours: 24,
    by: ["salma"],
    picture: "turbines | Merwind bouwde 64 molens in negen maanden.",
    title: "Kijk mee vanop de hoogste windmolen van de Noordzee",
    intro:
      "Een technicus van Merwind nam een camera mee naar 187 meter hoogte. En zijn boterhammen.",
    lead: "video",
    text: `
@youtube Op 187 meter boven zee eet je sneller

De lift stopt op 160 meter, de laatste 27 gaan langs een ladder. Technicus Bram Lauwers doet het drie keer per dag. Merwind {MERW} plaatste deze maand zijn laatste molen voor de kust van Zeebrugge.

"Mensen vragen altijd of ik bang ben," zegt Lauwers. "Ik ben bang voor de lift."
`,
  },
  {
    id: 10906,
    section: "finance",
    hours: 34,
    by: ["pieter"],
    picture: "money | Vul uw loon in en zie wat er overblijft.",
    title: "Rekentool: wat houdt u volgend jaar netto over?",
    intro:
      "De begroting verandert de jobkorting en de btw op renovatie. Bereken wat dat voor u betekent.",
    redirect: "/tools/netto",
    text: `
De rekentool opent in een eigen venster.
`,
  },
];
