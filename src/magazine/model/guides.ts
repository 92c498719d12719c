import type { TextKey } from "@/design/texts/textTable";
import type { MireloGuideCategoryEnum } from "@/navigation/model/routes";
import { topicUrn } from "./categories";

/** A chapter's tab label: either a translation key, or text that is the same in both languages. */
type Label = string | { key: TextKey };
/** One chapter of a guide, which has a tab, with the IDs of its topic at Vanta and at Lumeo. */
type Chapter = readonly [name: string, label: Label, vanta: number, lumeo: number];

const chapters = (...rows: readonly [Chapter, ...Chapter[]]): readonly Chapter[] => rows;

const food = "mirelo.guide.header.food";
const travel = "mirelo.guide.header.travel";

/** The yearly food and travel guides. A new year needs its chapters here and its translations. */
const guides = {
  Food: {
    2021: chapters(
      ["withAView", "With A View", 267, 208],
      ["middleOfNowhere", "Middle Of Nowhere", 268, 209],
      ["savourTheArt", "Savour The Art", 269, 210],
      ["theCityBuzz", "The City Buzz", 270, 211],
      ["locatedInHistory", "Located In History", 271, 212],
      ["theConsciousCook", "The Conscious Cook", 272, 213],
      ["dineAndSleep", "Dine And Sleep", 273, 214],
      ["whatASurprise", "What A Surprise", 274, 215],
      ["onceInALifetime", "Once In A Lifetime", 275, 216],
      ["momentsOfMagic", "Moments Of Magic", 276, 217],
    ),
    2022: chapters(
      ["amberVandersype", "Amber Vandersype", 324, 265],
      ["bastiaanKoorevaer", "Bastiaan Koorevaer", 325, 266],
      ["célineMaribert", "Céline Maribert", 326, 267],
      ["dorianTestelmans", "Dorian Testelmans", 327, 268],
      ["elodieWauterlin", "Elodie Wauterlin", 328, 269],
      ["ferreQuintelier", "Ferre Quintelier", 329, 270],
      ["gwenaëlleSorbois", "Gwenaëlle Sorbois", 330, 271],
      ["hannesOoievaar", "Hannes Ooievaar", 331, 272],
      ["inèsCardonval", "Inès Cardonval", 332, 273],
      ["jorisTerwinghe", "Joris Terwinghe", 333, 274],
      ["kaatHollebrand", "Kaat Hollebrand", 334, 275],
      ["lucienPétrelle", "Lucien Pétrelle", 335, 276],
      ["marieLouBastenier", "Marie-Lou Bastenier", 336, 277],
      ["nathanVerzelaere", "Nathan Verzelaere", 337, 278],
      ["odetteRamblin", "Odette Ramblin", 338, 279],
      ["pieterjanDroogmoes", "Pieterjan Droogmoes", 339, 280],
      ["quentinAubrelle", "Quentin Aubrelle", 340, 281],
      ["roosZandeloo", "Roos Zandeloo", 341, 282],
      ["sachaMirevaux", "Sacha Mirevaux", 342, 283],
      ["tillyWinterkoren", "Tilly Winterkoren", 343, 284],
    ),
    2023: chapters(
      ["prettyGood", { key: `${food}.2023.prettyGood` }, 389, 398],
      ["goldenOldies", { key: `${food}.2023.goldenOldies` }, 390, 399],
      ["sweetSin", { key: `${food}.2023.sweetSin` }, 391, 400],
      ["innovators", { key: `${food}.2023.innovators` }, 392, 401],
      ["breadWinners", { key: `${food}.2023.breadWinners` }, 393, 402],
      ["fieldWork", { key: `${food}.2023.fieldWork` }, 394, 403],
      ["theMilkyWay", { key: `${food}.2023.theMilkyWay` }, 395, 404],
      ["wolrdOnAPlate", { key: `${food}.2023.wolrdOnAPlate` }, 396, 405],
    ),
    2024: chapters(
      ["appetizer", { key: `${food}.2024.appetizer` }, 439, 444],
      ["starter", { key: `${food}.2024.starter` }, 440, 445],
      ["mainCourse", { key: `${food}.2024.mainCourse` }, 441, 446],
      ["dessert", { key: `${food}.2024.dessert` }, 442, 447],
    ),
  },
  Travel: {
    2021: chapters(
      ["backToNature", "Back To Nature", 299, 240],
      ["downByTheWater", "Down By The Water", 301, 242],
      ["intoTheAction", "Into The Action", 302, 243],
      ["theGreenLife", "The Green Life", 303, 244],
      ["theLostIslands", "The Lost Islands", 304, 245],
      ["coolClimateStays", "Cool Climate Stays", 305, 246],
      ["itsPoolTime", "It's Pool Time", 306, 247],
      ["foodieSleepovers", "Foodie  Sleepovers", 307, 248],
      ["theTwoOfUs", "The Two Of Us", 308, 249],
      ["wallsWithHistory", "Walls With History", 309, 250],
      ["treatYourself", "Treat Yourself", 310, 151],
      ["farmFarmAway", "Farm Farm Away", 311, 252],
    ),
    2022: chapters(
      ["loveTheArt", "Love The Art", 313, 254],
      ["veryCoolPools", "Very Cool Pools", 314, 255],
      ["upInTheSky", "Up In The Sky", 315, 256],
      ["moodForFood", "Mood For Food", 316, 257],
      ["theGreenWay", "The Green Way", 317, 258],
      ["allByMyself", "All By Myself", 318, 259],
      ["treatYourself", "Treat Yourself", 319, 260],
      ["cushionRoulette", "Cushion Roulette", 320, 261],
      ["natureIsCalling", "Nature Is Calling", 321, 262],
      ["dipYourToes", "Dip Your Toes", 322, 263],
      ["urbanHideaways", "Urban Hideaways", 323, 264],
    ),
    2023: chapters(
      ["catskillsHudsonValley", "Catskills & Hudson Valley", 375, 385],
      ["chania", "Chania", 374, 384],
      ["costaDaCaparica", "Costa da Caparica", 373, 383],
      ["côteBasque", "Côte Basque", 372, 382],
      ["garzónJoséIgnacio", "Garzón & José Ignacio", 371, 381],
      ["marrakeshAgafay", { key: `${travel}.2023.marrakeshAgafay` }, 370, 380],
      ["menorca", { key: `${travel}.2023.menorca` }, 369, 379],
      ["seoel", { key: `${travel}.2023.seoul` }, 368, 378],
      ["sočaVallei", { key: `${travel}.2023.socaVally` }, 367, 377],
      ["tbilisi", { key: `${travel}.2023.tbilisi` }, 366, 376],
    ),
    2024: chapters(
      ["africa", { key: `${travel}.2024.africa` }, 408, 415],
      ["america", { key: `${travel}.2024.america` }, 409, 417],
      ["azia", { key: `${travel}.2024.azia` }, 411, 416],
      ["europe", { key: `${travel}.2024.europe` }, 410, 418],
      ["oceania", { key: `${travel}.2024.oceania` }, 412, 419],
    ),
  },
} as const satisfies Record<MireloGuideCategoryEnum, object>;

/** A year for which the food and travel guides have both chapters and translations. */
type GuideYear = keyof (typeof guides)[MireloGuideCategoryEnum];

/** Returns the years in which the food or travel guide was published, oldest first. */
export const yearsOf = (guide: MireloGuideCategoryEnum): GuideYear[] =>
  Object.keys(guides[guide]).map((year) => Number(year) as GuideYear);

/** Values by guide, year and chapter name. The chapters keep their order. */
type GuideTable<Value> = Readonly<
  Record<MireloGuideCategoryEnum, Readonly<Record<GuideYear, Readonly<Record<string, Value>>>>>
>;

function tabulate<Value>(read: (chapter: Chapter) => Value): GuideTable<Value> {
  const tabulateYears = (guide: MireloGuideCategoryEnum) =>
    Object.fromEntries(
      yearsOf(guide).map((year) => [
        year,
        Object.fromEntries(guides[guide][year].map((chapter) => [chapter[0], read(chapter)])),
      ]),
    ) as GuideTable<Value>[typeof guide];
  return { Food: tabulateYears("Food"), Travel: tabulateYears("Travel") };
}

export const MireloGuideCategories = tabulate(([, label]) => label);
export const MireloGuideTaxonomyUrn = tabulate(([, , ...topic]) => topicUrn(...topic));
