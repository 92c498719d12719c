import type { Story } from "./story.ts";
import type { World } from "./world.ts";

const RATIOS = ["0/0", "1/1", "3/1", "3/2", "4/3", "16/9"];

/** Returns the theme of a story's image. */
export const themeOf = ({ picture = "office" }: Story) => picture.split("|")[0].trim();

/** Turns "theme | caption | credit" into an embedded image. The URN's digits seed the artwork. */
export function image({ origin }: World, urn: string, picture: string, ratios = RATIOS) {
  const [theme, caption, credit] = picture.split("|").map((part) => part.trim());
  const number = urn.replace(/\D+/g, "");
  // The URL needs a query string, because clients append "&ratio=" and "&width=" to it.
  const url = `${origin}/images/${theme}/${number}?v=1`;
  return {
    urn,
    ...(caption && { caption }),
    ...(credit && { credit }),
    aspectRatios: Object.fromEntries(ratios.map((ratio) => [ratio, [{ width: 1280, url }]])),
  };
}
