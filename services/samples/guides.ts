/*
 * Generates the articles of the magazine's restaurant and hotel guides from two tables of chapters
 * and a set of phrases per brand. A walk over years, chapters and places numbers the venues, and
 * that number picks a name, a town and an intro from lists that wrap around. Ids and ages follow
 * from the chapter and its position instead. Nothing is random or kept between calls, so a brand
 * gets the same stories each time.
 */
import type { Brand } from "../context.ts";
import type { Story } from "./story.ts";

/**
 * A chapter of the magazine's yearly restaurant or hotel guide: the chapter's topic id in each
 * brand, and the places that the chapter covers.
 */
type Chapter = [vanta: number, lumeo: number, places?: readonly string[]];

/**
 * Numbers consecutive chapters in both brands: series(10, 267, 208) runs from [267, 208] to [276,
 * 217]. These chapters carry no places, so hotels in them fall back to EUROPE.
 */
const series = (count: number, vanta: number, lumeo: number): Chapter[] =>
  Array.from({ length: count }, (_, index) => [vanta + index, lumeo + index]);

/**
 * Story ids are derived from chapter numbers, so within one brand a number may occur only once
 * across this table and the hotels.
 */
const restaurants: Record<number, Chapter[]> = {
  2021: series(10, 267, 208),
  2022: series(20, 324, 265),
  2023: series(8, 389, 398),
  2024: series(4, 439, 444),
};

/**
 * The order within a year sets the age: the first chapter listed is the newest. That is why the
 * 2023 numbers can run downwards.
 */
const hotels: Record<number, Chapter[]> = {
  2021: [[299, 240], ...series(11, 301, 242)],
  2022: series(11, 313, 254),
  2023: [
    [375, 385, ["Woodstock", "Hudson", "Phoenicia", "Rhinebeck"]],
    [374, 384, ["Chania"]],
    [373, 383, ["Costa da Caparica"]],
    [372, 382, ["Biarritz", "Guéthary", "Bidart", "Saint-Jean-de-Luz"]],
    [371, 381, ["Garzón", "José Ignacio"]],
    [370, 380, ["Marrakesh", "Agafay"]],
    [369, 379, ["Ciutadella", "Maó", "Fornells", "Alaior"]],
    [368, 378, ["Bukchon", "Seongsu", "Itaewon", "Mapo"]],
    [367, 377, ["Bovec", "Kobarid", "Tolmin"]],
    [366, 376, ["Tbilisi"]],
  ],
  2024: [
    [408, 415, ["Essaouira", "Zanzibar", "Dakar", "Windhoek"]],
    [409, 417, ["Oaxaca", "Savannah", "Valparaíso", "Québec"]],
    [410, 418, ["Porto", "Matera", "Bergen", "Ljubljana"]],
    [411, 416, ["Kyoto", "Galle", "Luang Prabang", "Penang"]],
    [412, 419, ["Hobart", "Wellington", "Fremantle", "Nouméa"]],
  ],
};

const HOUSES = [
  "Casa Olivera",
  "The Tide House",
  "Maison Corail",
  "Villa Settembre",
  "The Quiet Floor",
  "Hotel Miralba",
  "Casa do Vento",
  "The Long Barn",
  "Pension Aurore",
];
/**
 * Stands in for the places of hotel chapters that name none. Both brands share these names, as
 * they share HOUSES.
 */
const EUROPE = ["Cadaqués", "Sintra", "Ostuni", "Visby", "Rovinj", "Delft", "Colmar"];

/**
 * The texts of one brand. The lists must not be empty, because pick would then return undefined.
 */
type Words = {
  tables: readonly string[];
  towns: readonly string[];
  dishes: readonly string[];
  stays: readonly string[];
  food: string;
  travel: string;
  practical: string;
};

/**
 * Matching lists have the same length in both brands, so one seed picks the same position in each.
 * Adding a phrase to one brand only makes the two drift apart.
 */
const words: Record<Brand, Words> = {
  vanta: {
    tables: [
      "Tafel Noord",
      "De Stille Oven",
      "Bij Rosalie",
      "Het Zoutvat",
      "Kamer Zeven",
      "De Laatste Tram",
      "Boter & Co",
      "Het Achterhuis",
      "Vuurtoren",
      "De Kleine Honger",
      "Pastorij",
    ],
    towns: ["Gent", "Oostende", "Leuven", "Mechelen", "Brugge", "Antwerpen", "Hasselt"],
    dishes: [
      "De kok schilt zelf, de gast kiest niets en iedereen blijft te lang.",
      "Zeven gangen, waarvan er drie uit dezelfde pompoen komen.",
      "Hier is de bouillon ouder dan het contract van de ober.",
      "Wie de kaart vraagt, krijgt een glas. Wie wacht, krijgt de zeetong.",
      "Een eetzaal als een woonkamer, met een keuken die nergens op een woonkamer lijkt.",
      "Het brood alleen al is de omweg waard, en er is een omweg.",
      "Bitter, zuur en rook: de chef durft waar anderen bestrooien.",
      "Vier tafels, één gasvuur en de beste frieten van de provincie.",
    ],
    stays: [
      "Negen kamers, één lange tafel en een tuin die niemand wil verlaten.",
      "U slaapt er boven een bakkerij, en wordt wakker zoals dat hoort.",
      "Geen televisie, wel een verrekijker op elke vensterbank.",
      "Het ontbijt duurt tot twaalf uur. De eigenares vindt dat vroeg.",
      "Een oud pakhuis waar alleen de trap nog kraakt, en dat mag.",
      "De mooiste kamer heeft geen nummer. Vraag naar de kamer met de vijg.",
      "Wie het zwembad zoekt, vindt de zee.",
    ],
    food: "Eten",
    travel: "Reizen",
    practical:
      "Reserveren doet u best een maand vooraf, en liefst per telefoon. Wie op dinsdag belt, heeft het meeste kans.",
  },
  lumeo: {
    tables: [
      "Table Nord",
      "Le Four Tranquille",
      "Chez Rosalie",
      "La Salière",
      "Chambre Sept",
      "Le Dernier Tram",
      "Beurre & Cie",
      "L’Arrière-cour",
      "Le Phare",
      "La Petite Faim",
      "Le Presbytère",
    ],
    towns: ["Liège", "Namur", "Tournai", "Bruxelles", "Mons", "Dinant", "Spa"],
    dishes: [
      "Le chef épluche, le client ne choisit rien et tout le monde reste trop longtemps.",
      "Sept services, dont trois sortent du même potiron.",
      "Ici, le bouillon est plus ancien que le contrat du serveur.",
      "Qui demande la carte reçoit un verre. Qui attend reçoit la sole.",
      "Une salle comme un salon, et une cuisine qui n’a rien d’un salon.",
      "Le pain vaut à lui seul le détour, et détour il y a.",
      "Amer, acide et fumé: le chef ose là où d’autres saupoudrent.",
      "Quatre tables, un seul feu et les meilleures frites de la province.",
    ],
    stays: [
      "Neuf chambres, une longue table et un jardin que personne ne veut quitter.",
      "On y dort au-dessus d’une boulangerie, et l’on s’y réveille comme il se doit.",
      "Pas de télévision, mais des jumelles sur chaque appui de fenêtre.",
      "Le petit-déjeuner dure jusqu’à midi. La patronne trouve que c’est tôt.",
      "Un ancien entrepôt où seul l’escalier grince encore, et c’est permis.",
      "La plus belle chambre n’a pas de numéro. Demandez celle au figuier.",
      "Qui cherche la piscine trouve la mer.",
    ],
    food: "Gastronomie",
    travel: "Voyages",
    practical:
      "Réservez un mois à l’avance, de préférence par téléphone. Le mardi, on a le plus de chances.",
  },
};

/**
 * The place is the last digit of a story's id, so more than ten per chapter would run into the
 * next chapter's ids.
 */
const PER_CHAPTER = 4;
/**
 * Chapter 267 starts at 70,000 + 2670 = 72670. With the present chapters, ids run from 72080 to
 * 74473. The brands' ranges overlap, so an id identifies a guide story only together with its
 * brand.
 */
const FIRST_ID = 70_000;
/**
 * This is 365.25 days of 24 hours. The third place in the second chapter of 2023 is 2 × 8766 + 4 +
 * 2 = 17538 hours old.
 */
const HOURS_PER_YEAR = 8766;
const PICTURES = ["beach", "villa", "lake", "harbour", "canal", "city"];

const pick = <Item>(list: readonly Item[], index: number): Item => list[index % list.length];

/** Returns an article for each restaurant and hotel in the magazine's yearly guides. */
export function guideStories(brand: Brand): Story[] {
  const { tables, towns, dishes, stays, food, travel, practical } = words[brand];
  // Builds the stories of one guide. The callback supplies what differs between restaurants and
  // hotels, and the rest is added here. Each call starts its own seed at 0.
  const write = (
    guide: Record<number, Chapter[]>,
    describe: (
      seed: number,
      places?: readonly string[],
    ) => Pick<Story, "title" | "intro" | "picture" | "over" | "topic">,
  ) => {
    // Each sample restaurant or hotel is generated from this counter. The counter keeps running
    // across the magazine's yearly guides, so that no venue appears twice.
    let seed = 0;
    // Object.entries returns year keys in ascending order, however the table is written. Seeds
    // therefore count from the oldest guide, and an extra chapter in an early year changes the
    // venues of later years.
    return Object.entries(guide).flatMap(([year, chapters]) =>
      chapters.flatMap(([vanta, lumeo, places], index) =>
        Array.from({ length: PER_CHAPTER }, (_, place): Story => {
          const chapter = brand === "vanta" ? vanta : lumeo;
          // The seed must advance exactly once per article. Without places, undefined is passed
          // on, which triggers the default in the hotel callback.
          const about = describe(seed++, places);
          return {
            ...about,
            id: FIRST_ID + chapter * 10 + place,
            section: "magazine",
            chapter,
            hours: (2025 - Number(year)) * HOURS_PER_YEAR + index * PER_CHAPTER + place,
            text: `${about.intro}\n\n${practical}`,
          };
        }),
      ),
    );
  };
  // For example, 23 hotel chapters precede 2023, so its first hotel has seed 92: house 92 % 9 = 2
  // and place 92 % 4 = 0 give "Maison Corail, Woodstock".
  return [
    ...write(restaurants, (seed) => ({
      topic: "food",
      over: food,
      picture: "food",
      title: `${pick(tables, seed)}, ${pick(towns, seed)}`,
      intro: pick(dishes, seed),
    })),
    ...write(hotels, (seed, places = EUROPE) => ({
      topic: "travel",
      over: travel,
      picture: pick(PICTURES, seed),
      title: `${pick(HOUSES, seed)}, ${pick(places, seed)}`,
      intro: pick(stays, seed),
    })),
  ];
}
