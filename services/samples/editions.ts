import type { Brand } from "../context.ts";
import { storiesOf } from "./stories.ts";
import type { Story } from "./story.ts";

const DAY = 24 * 60 * 60 * 1000;
/** The number of days for which past print editions are available by default. */
export const ARCHIVE = 30;

export interface Edition {
  /** The print edition's date as a number, such as 20261225. */
  id: number;
  /** The print edition's date in ISO format, such as "2026-12-25". */
  date: string;
  /** Saturday's print edition includes the weekend magazine. */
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

/** Returns the available print editions, newest first. There is no edition on Sundays. */
export function editionsAt(now: number, days: number): Edition[] {
  return Array.from({ length: days }, (_, day) => now - day * DAY)
    .filter((time) => new Date(time).getUTCDay() !== 0)
    .map(editionOf);
}

/** Returns the stories of a print edition. Each day gets a different selection. */
export function storiesIn(brand: Brand, { date }: Edition, isMagazine: boolean): Story[] {
  const stories = storiesOf(brand, 0).filter(
    (story) => story.text && (story.section === "magazine") === isMagazine,
  );
  const start = ((Date.parse(date) / DAY) * 5) % stories.length;
  return [...stories.slice(start), ...stories.slice(0, start)].slice(0, isMagazine ? 6 : 12);
}
