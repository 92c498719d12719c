import type { SectionKey } from "./sections.ts";
import type { Story } from "./story.ts";

/** A short sample article: its age in hours, section, picture subject, title, intro and text. */
export type Flash = [number, SectionKey, string, string, string, string];

/** Turns short news items into stories with consecutive ids, starting at `firstId`. */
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
