import type { Story } from "./story.ts";
import type { World } from "./world.ts";

const RATIOS = ["0/0", "1/1", "3/1", "3/2", "4/3", "16/9"];

/** Returns the subject, such as "office", of the sample picture that is generated for a story. */
export const themeOf = ({ picture = "office" }: Story) => picture.split("|")[0].trim();

/**
 * Turns a "theme | caption | credit" string into an image object of the content API. The theme is
 * the subject of the generated picture, and the digits of the URN are its random seed.
 */
export function image({ origin }: World, urn: string, picture: string, ratios = RATIOS) {
  const [theme, caption, credit] = picture.split("|").map((part) => part.trim());
  const number = urn.replace(/\D+/g, "");
  // An image URL needs a query string, because the app appends "&ratio=" and "&width=" to it.
  const url = `${origin}/images/${theme}/${number}?v=1`;
  return {
    urn,
    ...(caption && { caption }),
    ...(credit && { credit }),
    aspectRatios: Object.fromEntries(ratios.map((ratio) => [ratio, [{ width: 1280, url }]])),
  };
}
