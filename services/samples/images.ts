import type { Story } from "./story.ts";
import type { World } from "./world.ts";

const RATIOS = ["0/0", "1/1", "3/1", "3/2", "4/3", "16/9"];

/** What the picture of a story shows. */
export const themeOf = ({ picture = "office" }: Story) => picture.split("|")[0].trim();

/** "theme | caption | credit" as an embedded image. The drawing follows the number of the URN. */
export function image({ origin }: World, urn: string, picture: string, ratios = RATIOS) {
  const [theme, caption, credit] = picture.split("|").map((part) => part.trim());
  const number = urn.replace(/\D+/g, "");
  // The address already holds a query: readers of it append "&ratio=" and "&width=".
  const url = `${origin}/images/${theme}/${number}?v=1`;
  return {
    urn,
    ...(caption && { caption }),
    ...(credit && { credit }),
    aspectRatios: Object.fromEntries(ratios.map((ratio) => [ratio, [{ width: 1280, url }]])),
  };
}
