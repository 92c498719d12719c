import type { LiveBlog } from "../../story.ts";

/**
 * Posts in 19002 run from the end of the talks back to their start: minutes climbs from 90 for the
 * agreement to 900 for the opening, so a later event goes nearer the top with a smaller number.
 * Continuation lines in the backtick strings start at column zero because indentation would become
 * part of the text and put spaces before a >, % or @ marker. Backticks also let the straight
 * double quotes of Dutch speech stand unescaped. The amount 4,2 miljard occurs in a title, a %
 * line and the post at 620, where 300 million more than last week implies an earlier 3.9.
 */
export const blogs: LiveBlog[] = [
  {
    id: 19001,
    section: "markets",
    running: true,
    node: 2969,
    by: ["femke"],
    picture: "market | De koersen op de voet gevolgd.",
    title: "Markten Live: chips houden de beurs overeind",
    intro: "Koersen, cijfers en geruchten van de dag, van minuut tot minuut.",
    posts: [
      {
        title: "Silvenne zet nog een tandje bij",
        text: `De chipbouwer {SILV} wint terrein nu ook een tweede beurshuis zijn koersdoel optrekt, van 430 naar 475 euro.

> De markt telt de fabriek nog niet mee die er pas in 2029 staat. | Dries Kumpen | analist bij Loosveldt`,
      },
      {
        title: "Halvoren blijft wegen",
        text: `Rederij Halvoren {HALV} krijgt de klap van het geschrapte tankerplan niet verteerd. De vrachtprijzen tussen Rotterdam en Singapore zakten deze week met 3 procent.`,
      },
      {
        title: "Euro klimt richting 1,12 dollar",
        text: `De munt profiteert van tegenvallende Amerikaanse winkelverkopen. Voor exporteurs is dat minder prettig nieuws: elke cent kost de chemie zowat 40 miljoen euro per jaar.`,
      },
      {
        title: "Orvalys mag door met hartpleister",
        text: `De toezichthouder laat biotechbedrijf Orvalys {ORVA} een derde testfase starten met 1.400 patiënten. De eerste resultaten worden over achttien maanden verwacht.`,
      },
      {
        title: "Goud op recordjacht",
        text: `Voor een ounce goud {XAU} betalen beleggers opnieuw een prijs die vorig jaar nog ondenkbaar leek. Juweliers melden dat klanten vooral komen verkopen.`,
      },
      {
        title: "Vitrelle waarschuwt voor gasfactuur",
        text: `Glas smelt bij 1.500 graden, en dat voelt Vitrelle {VITR}. Het bedrijf schat de meerkost voor deze winter op 18 miljoen euro.`,
      },
      {
        title: "Zennevelt koopt eigen aandelen in",
        text: `De holding {ZENN} heeft deze week 42.000 eigen aandelen ingekocht. De korting tegenover de intrinsieke waarde zakt daardoor naar 21 procent.`,
      },
      {
        title: "Kemavel herstart kraakinstallatie",
        text: `Na een onderhoud van zes weken draait de installatie van Kemavel {KEMV} in Tessenderlo weer op volle kracht. "Eindelijk weer stoom," aldus de directeur.`,
      },
      {
        title: "Rente zakt verder",
        text: `De tienjaarsrente verliest nog eens 3 basispunten. Vastgoedbedrijven zoals Stavoort {STAV} varen er wel bij.`,
      },
      {
        title: "Rivotel bevriest tarieven",
        text: `Telecomoperator Rivotel {RIVO} verhoogt zijn prijzen volgend jaar niet. De concurrentie had dat wel gedaan, en verloor er 60.000 klanten mee.`,
      },
      {
        title: "Merwind plaatst laatste turbine",
        text: `Voor de kust van Zeebrugge staat de laatste van 64 windmolens overeind. Merwind {MERW} levert vanaf maart stroom voor 400.000 gezinnen.`,
      },
      {
        title: "Novarca schrapt thuiswerkpremie",
        text: `Softwarebedrijf Novarca {NVRC} bespaart 6 miljoen euro op stoelen, schermen en koffie voor thuis. Het personeel mag de stoelen houden.`,
      },
      {
        title: "Palmeville boekt recordzomer, nu al",
        text: `Vakantieparkuitbater Palmeville {PLMV} heeft voor juli al 71 procent van zijn huisjes verhuurd. Een jaar geleden was dat 58 procent.`,
      },
      {
        title: "Grondstoffen: koper blijft schaars",
        text: `Metalune {METL} haalt koper uit oude kabels en ziet de prijs per ton met 2 procent stijgen. Ook de diefstal van kabels neemt toe, meldt de spoorwegpolitie.`,
      },
      {
        title: "Lindeval wint marktaandeel",
        text: `De supermarktketen {LNDV} groeit voor het derde kwartaal sneller dan de markt. Vooral de buurtwinkels lopen goed.`,
      },
      {
        title: "Wat staat er nog op de agenda?",
        text: `- De Amerikaanse werkloosheidsaanvragen
- Een veiling van schatkistpapier
- Het kwartaalbericht van Caromonde

Verzekeraar Caromonde {CARM} liet eerder al weten dat de schade door de novemberstorm meevalt.`,
      },
    ],
  },
  {
    id: 19002,
    section: "politics",
    by: ["inez"],
    picture: "parliament | De nacht van de begroting.",
    title: "De nacht van de begroting, uur na uur",
    intro: "Zestien uur onderhandelen, vier partijen en één gebroken printer. Zo verliep het.",
    posts: [
      {
        minutes: 90,
        title: "Akkoord: 4,2 miljard euro",
        text: `De premier bevestigt het zelf op de trappen. "We zijn moe en we zijn eruit."

% 4,2 miljard | Totale inspanning | waarvan de helft nieuwe inkomsten`,
      },
      {
        minutes: 130,
        title: "De printer is stuk",
        text: `Het akkoord ligt er, maar het komt niet uit de machine. Een medewerker fietst naar de krantenwinkel.

@tweet 1790501`,
      },
      {
        minutes: 205,
        title: "Accijnzen op frisdrank terug op tafel",
        text: `Wat om middernacht geschrapt werd, is om kwart over drie weer een goed idee.

@html Frisdranktaks
<div style="font-family:sans-serif;padding:8px;color:#222"><strong>Wat kost een blikje?</strong><details open><summary>Nu: 1,10 euro</summary>Waarvan 4 cent accijns.</details><details><summary>Straks: 1,18 euro</summary>Als het akkoord de ochtend haalt.</details></div>`,
      },
      {
        minutes: 290,
        title: "Schorsing van een kwartier",
        text: `Twee partijvoorzitters wandelen samen rond het gebouw. Dat deden ze sinds de zomer niet meer.

@youtube Een rondje rond de Wetstraat, in zes minuten`,
      },
      {
        minutes: 410,
        title: "Zalm",
        text: `Er is zalm gebracht. Waarnemers noemen dat een slecht teken: bij een snel akkoord blijft het bij broodjes.

@image food | De traiteur kwam langs de achterdeur. | Hanne Priem | 3/2`,
      },
      {
        minutes: 620,
        title: "De cijfers liggen op tafel",
        text: "De administratie schat het gat op 4,2 miljard euro, 300 miljoen meer dan vorige week.",
      },
      {
        minutes: 900,
        title: "Ze zijn begonnen",
        text: "Om één uur 's middags schuift de kern aan. De minister van Begroting heeft een extra das bij.",
      },
    ],
  },
];
