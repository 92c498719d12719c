import type { Brand } from "../context.ts";
import { storiesOf } from "./stories.ts";
import type { Story } from "./story.ts";

const DAY = 24 * 60 * 60 * 1000;
/** Days that the kiosk goes back. */
const ARCHIVE = 30;

export interface Edition {
  /** The date as a number: 20261225. */
  id: number;
  /** "2026-12-25" */
  date: string;
  /** Saturdays bring the magazine along. */
  hasMagazine: boolean;
}

function editionOf(time: number): Edition {
  const date = new Date(time).toISOString().slice(0, 10);
  return {
    id: Number(date.replaceAll("-", "")),
    date,
    hasMagazine: new Date(time).getUTCDay() === 6,
  };
}

/** The editions in the kiosk, newest first; no paper appears on Sundays. */
export function editionsAt(now: number): Edition[] {
  return Array.from({ length: ARCHIVE }, (_, day) => now - day * DAY)
    .filter((time) => new Date(time).getUTCDay() !== 0)
    .map(editionOf);
}

/** What stands in an edition: every day another choice of the paper's stories. */
export function storiesIn(brand: Brand, { date }: Edition, isMagazine: boolean): Story[] {
  const stories = storiesOf(brand, 0).filter(
    (story) => story.text && (story.section === "magazine") === isMagazine,
  );
  const start = ((Date.parse(date) / DAY) * 5) % stories.length;
  return [...stories.slice(start), ...stories.slice(0, start)].slice(0, isMagazine ? 6 : 12);
}
