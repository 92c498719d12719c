import type { SectionKey } from "./sections.ts";
import type { Story } from "./story.ts";

/** A short item of the newsroom's ticker: hours ago, section, picture theme, title, intro, text. */
export type Flash = [number, SectionKey, string, string, string, string];

/** Numbers them upwards from the first one given, in their order. */
export const flashStories = (firstId: number, type: "kort" | "bref", flashes: Flash[]): Story[] =>
  flashes.map(([hours, section, picture, title, intro, text], index) => ({
    id: firstId + index,
    section,
    hours,
    picture,
    title,
    intro,
    text,
    type,
  }));
