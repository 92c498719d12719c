/*
 * Keeps the sample videos of both brands and converts them to the format that the app receives.
 * Short clips, article reports and pre-roll ads sit in separate tables, but findClip searches them
 * together, so videoOf and filmOf accept an id from each of them. The listing from videosOf
 * contains just the brand's short clips. The world supplies the brand, the origin for URLs and the
 * reference for creation times. A video's theme links its metadata to its picture and its film.
 */
import type { Brand } from "../context.ts";
import { hoursAgo, type World } from "./world.ts";

/**
 * The internal form of a video, which wireVideo converts before it leaves through videosOf or
 * videoOf.
 */
interface Clip {
  /**
   * Must be unique among a brand's clips, its reports and the shared adverts, because findClip
   * returns the first match.
   */
  id: number;
  title: string;
  description: string;
  seconds: number;
  /**
   * The video's age in hours, from which wireVideo derives createdAt.
   */
  hours: number;
  /**
   * Names the picture folder in the thumbnail URL and the first part of the film name, so it must
   * be a theme that has both.
   */
  theme: string;
  /**
   * A sponsored video gets a ctaUrl to the page "partner/<id>", so websitePages.ts has entries for
   * 819 and 869.
   */
  sponsored?: boolean;
  /**
   * True for the landscape videos that articles embed. Other sample videos are in portrait format.
   */
  wide?: boolean;
}

/** The id of the generated sample picture from which both a video and its thumbnail are made. */
export const FILM_PICTURE = "film";

/**
 * The arguments are positional, with the length in seconds before the age in hours. Swapping these
 * two numbers would still type check. Leaving out sponsored stores undefined, which wireVideo
 * turns into false.
 */
const clip = (
  id: number,
  theme: string,
  seconds: number,
  hours: number,
  title: string,
  description: string,
  sponsored?: boolean,
): Clip => ({ id, theme, seconds, hours, title, description, sponsored });

/**
 * Takes the same arguments as clip and marks the result as landscape, which changes its thumbnail
 * ratio and the film it plays.
 */
const report = (...parts: Parameters<typeof clip>): Clip => ({ ...clip(...parts), wide: true });

/**
 * One series per brand, attached to each of that brand's converted videos, including reports and
 * ads.
 */
const series: Record<Brand, { urn: string; name: string }> = {
  vanta: { urn: "urn:series:11", name: "Vanta Shorts" },
  lumeo: { urn: "urn:series:21", name: "Lumeo Shorts" },
};

/**
 * These portrait videos are the ones that videosOf lists, in this order. Their themes also
 * determine filmThemes.upright, so a new theme here adds an upright film to that list.
 */
const clips: Record<Brand, Clip[]> = {
  vanta: [
    clip(
      815,
      "ship",
      75,
      3,
      "Waarom containers plots weer duur zijn",
      "Drie oorzaken in één minuut.",
    ),
    clip(
      816,
      "chip",
      92,
      8,
      "Zo klein is een nanometer",
      "Een chipbouwer legt het uit met een haar.",
    ),
    clip(
      817,
      "home",
      64,
      21,
      "Vast of variabel lenen?",
      "De vuistregel die notarissen zelf gebruiken.",
    ),
    clip(
      818,
      "factory",
      81,
      30,
      "Een batterij zo groot als een voetbalveld",
      "Binnenkijken in Ruien.",
    ),
    clip(819, "car", 58, 47, "De bedrijfswagen van 2030", "Gemaakt met onze partner.", true),
    clip(
      820,
      "market",
      70,
      70,
      "Wat is een dividendval?",
      "Een hoog rendement is niet altijd goed nieuws.",
    ),
  ],
  lumeo: [
    clip(865, "ship", 77, 3, "Pourquoi le fret flambe à nouveau", "Trois causes en une minute."),
    clip(
      866,
      "chip",
      90,
      8,
      "Un nanomètre, c'est petit comment?",
      "Un ingénieur répond avec un cheveu.",
    ),
    clip(867, "home", 66, 21, "Taux fixe ou variable?", "La règle que les notaires s'appliquent."),
    clip(868, "factory", 84, 30, "Une batterie grande comme un stade", "Visite guidée à Seneffe."),
    clip(
      869,
      "car",
      55,
      47,
      "La voiture de société en 2030",
      "Réalisé avec notre partenaire.",
      true,
    ),
    clip(
      870,
      "market",
      72,
      70,
      "Le piège du dividende",
      "Un rendement élevé n'est pas toujours bon signe.",
    ),
  ],
};

/** The videos that are embedded in articles. */
const reports: Record<Brand, Clip[]> = {
  vanta: [
    report(830, "ship", 30, 20, "Zo draait een schip van 400 meter", "Vanop de brug gefilmd."),
    report(
      831,
      "factory",
      31,
      52,
      "Binnenkijken in de zandsilo",
      "In de oude koeltoren van Ruien.",
    ),
  ],
  lumeo: [
    report(
      880,
      "ship",
      30,
      20,
      "Comment tourne un navire de 400 mètres",
      "Filmé de la passerelle.",
    ),
    report(881, "factory", 31, 52, "Visite du silo à sable", "Dans l'ancienne tour de Seneffe."),
  ],
};

/** The pre-roll ads: one for portrait videos and one for landscape videos. */
const adverts = [
  clip(900, "car", 6, 0, "Reclame", "Voor een auto."),
  report(901, "factory", 6, 0, "Reclame", "Voor een fabriek."),
];

/**
 * The ids must match the entries in adverts, where 900 is portrait and 901 is landscape.
 */
export const advertFor = (isUpright: boolean) => (isUpright ? 900 : 901);

/**
 * The adverts are searched for both brands, whereas an id from the other brand's clips or reports
 * gives undefined.
 */
const findClip = (brand: Brand, id: number) =>
  [...clips[brand], ...reports[brand], ...adverts].find((each) => each.id === id);

export const videosOf = (world: World) => clips[world.brand].map((each) => wireVideo(world, each));

/**
 * Returns undefined for an unknown id, so callers must handle a missing video.
 */
export function videoOf(world: World, id: number) {
  const found = findClip(world.brand, id);
  return found && wireVideo(world, found);
}

/**
 * The result is the suffix of a film name and matches the keys of filmThemes. A clip without the
 * wide flag counts as upright.
 */
const shapeOf = ({ wide }: Clip) => (wide ? "wide" : "upright");

/** Returns the name of the sample film that a video plays, and the video's length in seconds. */
export function filmOf(brand: Brand, id: number) {
  const found = findClip(brand, id);
  // For example, 830 gives "ship-wide" with 30 seconds and 815 gives "ship-upright" with 75
  // seconds. An unknown id gives undefined.
  return found && { film: `${found.theme}-${shapeOf(found)}`, seconds: found.seconds };
}

/**
 * Merges the themes of both brands and drops duplicates: the two clip lists of six videos yield
 * six themes, and the reports yield "ship" and "factory". The adverts are not scanned, so their
 * themes must also occur in the table of the same orientation, as "car" does in clips and
 * "factory" in reports.
 */
const themesOf = (all: Record<Brand, Clip[]>) => [
  ...new Set(Object.values(all).flatMap((each) => each.map(({ theme }) => theme))),
];

/** Lists the subjects, such as "office", that have a sample video file in each orientation. */
export const filmThemes = { upright: themesOf(clips), wide: themesOf(reports) };

function wireVideo(world: World, video: Clip) {
  const { brand, origin } = world;
  // Must agree with shapeOf, so that the thumbnail has the same orientation as the film.
  const ratio = video.wide ? "16/9" : "9/16";
  // Serves as both the thumbnail and the animated preview. For clip 815 the path is
  // /images/ship/film with ratio 9/16.
  const still = `${origin}/images/${video.theme}/${FILM_PICTURE}?v=1&ratio=${ratio}&width=640`;
  return {
    urn: `urn:video:${video.id}`,
    playbackId: `sample-${video.id}`,
    playbackUrl: `${origin}/media/video/${video.id}.m3u8`,
    thumbnailUrl: still,
    animatedGifUrl: still,
    duration: video.seconds,
    title: video.title,
    description: video.description,
    agency: brand,
    ...(video.sponsored && { ctaUrl: `${origin}/website/partner/${video.id}` }),
    isSponsoredContent: video.sponsored ?? false,
    createdAt: hoursAgo(world, video.hours),
    deeplinkUrl: `${origin}/website/video/${video.id}`,
    series: series[brand],
  };
}
