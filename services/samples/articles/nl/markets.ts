/*
 * Provides the Dutch stock market articles as typed constants, with analysis pieces and news
 * reports in one list told apart by the optional type field. Company names in the bodies are
 * followed by a code in braces, such as {SILV}. Inside a template literal these braces are
 * ordinary characters and reach the importer unchanged; a `$` placed directly before one would
 * turn it into an interpolation and make the code an identifier to evaluate. A backtick in the
 * prose would likewise end the string unless escaped. Double quotes need no escape in the bodies,
 * but do in the one-line fields.
 */
import type { Story } from "../../story.ts";

export const markets: Story[] = [
  {
    id: 10101,
    section: "markets",
    hours: 1,
    by: ["femke"],
    picture: "chip | Een technicus controleert een wafer in de cleanroom van Silvenne. | Silvenne",
    title: "Silvenne trekt Brussel naar hoogste slot in drie jaar",
    mobile: {
      title: "Silvenne stuwt beurs naar top",
      intro: "De chipbouwer verhoogt zijn verwachtingen en wint 6 procent. De rest volgt.",
    },
    over: "Beurzen",
    intro:
      "De chipbouwer verhoogt voor de tweede keer dit jaar zijn verwachtingen. Beleggers die al maanden op een adempauze rekenden, moesten haastig terugkopen.",
    tags: ["chips: Chips", "beurs: Beurs"],
    badge: { label: "Beurstip", icon: "inspiration" },
    readMore: true,
    text: `
Het was nog geen kwart over negen toen de eerste handelaars hun agenda voor de voormiddag mochten schrappen. **Silvenne {SILV}** liet voorbeurs weten dat de omzet dit kwartaal niet 8 maar 14 procent hoger uitkomt. Een uur later stond de koers ruim 6 procent in de plus en had de Noordzee 20 zijn hoogste peil in drie jaar beet.

De oorzaak is bijna saai. Bouwers van datacenters bestellen al twee jaar meer geheugen dan ze kwijt kunnen, maar pas nu komen ook de gewone klanten terug: autofabrikanten, makers van wasmachines, de mensen van de hoorapparaten.

> We hebben voor het eerst sinds 2022 geen enkele productielijn die op halve kracht draait. | Marijke Tanghe | financieel directeur van Silvenne

## Vooral de angst om te missen

Dat één aandeel een hele beurs optilt, is geen teken van kracht, waarschuwt strateeg Olivier Stas van vermogensbeheerder Pennoen & Zonen. "De helft van de volumes vandaag kwam van fondsen die onderwogen waren. Dat is geen overtuiging, dat is inhaalwerk."

% 14% | Omzetgroei | Silvenne rekende in september nog op 8 procent

De stijging bleef wel niet beperkt tot chips. Ook Aerwick {AERW} en de holding Zennevelt {ZENN}, die 11 procent van Silvenne bezit, sloten stevig hoger. Aan de andere kant van het bord verloor telecombedrijf Rivotel {RIVO} terrein nadat het zijn tarieven voor volgend jaar bevroor.

@related 10102 10203 10201

Vrijdag is het de beurt aan de Amerikaanse klanten van Silvenne om cijfers te tonen. Wie vandaag kocht, weet dan of hij een trend heeft gekocht of een goede ochtend.
`,
  },
  {
    id: 10102,
    section: "markets",
    hours: 4,
    updated: 2,
    by: ["femke", "tuur"],
    picture: "bank | De centrale bank komt volgende week voor het laatst dit jaar samen.",
    title: "Waarom de obligatiemarkt de centrale bank niet gelooft",
    over: "Analyse",
    intro:
      "De rente gaat in maart omlaag, zegt de markt. De rente blijft waar ze is, zegt de centrale bank. Een van beide gaat zich vergissen, en dat wordt duur.",
    type: "analyse",
    locked: true,
    sources: ["Pennoen & Zonen", "Instituut voor Prijzen en Lonen"],
    text: `
Er zijn weken waarin één zin van de voorzitter volstaat om de rente een tiende te verschuiven. Deze week sprak ze er zeventien, en de markt luisterde niet. De tienjaarsrente zakte naar 2,61 procent, alsof de toespraak over iets anders ging.

Het meningsverschil valt samen te vatten in twee cijfers. De centrale bank kijkt naar de lonen, die nog altijd 3,4 procent stijgen. De obligatiehandelaars kijken naar de prijzen van containers, staal en meel, en die dalen al vijf maanden.

@html INSETBOX GRAFIEK | box
<table style="width:100%"><tr><th align="left">Verwachte rente in juni</th><th>Markt</th><th>Bank</th></tr><tr><td>Korte rente</td><td align="center">1,75%</td><td align="center">2,25%</td></tr><tr><td>Tien jaar</td><td align="center">2,40%</td><td align="center">2,80%</td></tr></table>

## Drie manieren waarop dit afloopt

**De markt heeft gelijk.** Dan verlaagt de bank in het voorjaar de rente en verdienen houders van lange obligaties dit jaar 5 tot 7 procent. Banken zoals Veldhaeve {VELD} zien hun marge dan wel krimpen.

**De bank heeft gelijk.** Dan moeten de koersen terug naar af. Een obligatie op tien jaar verliest in dat scenario 4 procent, meer dan de coupon van een heel jaar.

**Niemand heeft gelijk.** Dat is historisch het meest voorkomende geval. In negen van de elf renteommekeren sinds 1980 kwam de eerste verlaging later dan de markt dacht en vroeger dan de bank beloofde.

> Een centrale bank die zegt dat ze geduldig is, is meestal gewoon onzeker. | Sofie Renard | hoofdeconoom van het Instituut voor Prijzen en Lonen

Voor wie spaart of leent, is de les eenvoudiger dan de theorie. Een vaste rente op twintig jaar is vandaag goedkoper dan een variabele op vijf. Dat komt zelden voor, en het duurt zelden lang.
`,
  },
  {
    id: 10103,
    section: "markets",
    hours: 9,
    by: ["femke"],
    picture: "ship | Een schip van Halvoren verlaat de Westerschelde.",
    title: "Halvoren keert superdividend uit en zakt toch 5 procent",
    intro:
      "De rederij deelt 1,80 euro per aandeel uit. Beleggers lezen er vooral in dat ze geen nieuwe schepen meer bestelt.",
    text: `
Een aandeel van 14 euro dat 1,80 euro uitkeert: op papier is dat een feest. Toch stond Halvoren {HALV} de hele dag onderaan de lijst.

De uitleg staat op bladzijde 23 van het persbericht. De optie op zes nieuwe gastankers, goed voor 1,1 miljard dollar, is "niet gelicht". Met andere woorden: het bestuur weet met zijn geld niets beters te doen dan het weg te geven.

"Eerlijk en verstandig," vindt analist Dries Kumpen van beurshuis Loosveldt. "Wie op de top van de markt schepen bestelt, betaalt ze af in het dal." Hij verlaagt zijn koersdoel van 17 naar 15 euro en zijn advies van kopen naar houden.

Het dividend wordt uitbetaald op de derde vrijdag van januari. Het aandeel noteert twee dagen eerder zonder coupon.
`,
  },
  {
    id: 10104,
    section: "markets",
    hours: 27,
    by: ["pieter"],
    picture: "factory | Olietanks in de haven van Gent.",
    title: "Olie zakt onder 60 dollar, maar de pomp doet alsof haar neus bloedt",
    intro:
      "Een vat kost een kwart minder dan in de zomer. Aan de pomp scheelt het amper 9 cent. Waar blijft de rest?",
    text: `
Noordzeeolie {NZO} is in vijf maanden 24 procent goedkoper geworden. Een liter diesel daalde in dezelfde tijd van 1,74 naar 1,65 euro. Wie dat vergelijkt, voelt zich bestolen. Ten onrechte, voor het grootste deel.

Van elke euro aan de pomp gaat 54 cent naar de schatkist, en dat bedrag beweegt niet mee. Nog eens 17 cent is raffinage, vervoer en de marge van de uitbater. Blijft over: 29 cent olie. Daarvan een kwart minder is 7 cent.

% 29 cent | Olie in één euro diesel | de rest is belasting, raffinage en transport

De overige 2 cent komt van de dollar, die goedkoper werd. Wie wil weten of zijn tankstation eerlijk rekent, kijkt dus best niet naar het vat maar naar de buurman: tussen de duurste en de goedkoopste pomp van dezelfde gemeente zit gemiddeld 11 cent.
`,
  },
  {
    id: 10105,
    section: "markets",
    hours: 74,
    by: ["femke"],
    picture: "city | De Brusselse zakenwijk. Over 41 aandelen viel er een stilte.",
    title: "De tien aandelen die analisten in stilte schrapten",
    intro:
      "Een verkoopadvies geeft ruzie, dus stoppen beurshuizen liever helemaal met volgen. Wie de lijst van verdwenen adviezen leest, leest eigenlijk de verkooplijst.",
    locked: true,
    type: "analyse",
    tags: ["beurs: Beurs"],
    text: `
In twaalf maanden verdwenen er 41 koersdoelen van Brusselse aandelen zonder dat iemand een persbericht stuurde. De reden luidt altijd hetzelfde: "herverdeling van middelen binnen het team".

We legden de koersen ernaast. Aandelen die één beurshuis verloren, deden het in het jaar nadien 6 procent slechter dan de index. Bij twee verdwenen adviezen was dat 15 procent.

## Wie stilvalt, zegt iets

"Een analist die niets te zeggen heeft, schrijft drie bladzijden. Een analist die iets slechts te zeggen heeft, schrijft er geen," vat een oud-medewerker van een Brussels beurshuis samen.

Op de lijst staan onder meer glasbedrijf Vitrelle {VITR}, treinbouwer Tramonto {TRMO} en batterijmaker Voltessa {VLTS}. Die laatste wordt nog door één analist gevolgd. Hij werkt voor de bank die de volgende kapitaalronde begeleidt.

- Vitrelle: van vijf naar twee adviezen
- Tramonto: van vier naar één
- Voltessa: van zes naar één
- Duinhof: van drie naar nul

> Stilte is het goedkoopste verkoopadvies dat er bestaat. | Dries Kumpen | analist bij Loosveldt

Omgekeerd werkt het trouwens ook. Van de zeven aandelen die er een volger bij kregen, versloegen er vijf de markt.
`,
  },
];
