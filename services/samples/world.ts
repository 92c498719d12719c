import type { Brand } from "../context.ts";

/** For whom, from where and at what moment an answer is made. */
export interface World {
  brand: Brand;
  origin: string;
  now: number;
  /** How many of the held-back stories and live posts are out; none when missing. */
  published?: number;
}

const HOUR = 3_600_000;

/**
 * The instant so many hours ago. The clock of the sample paper moves in whole hours, so that an
 * article keeps its times, and the app its stored copy, from one request to the next.
 */
export function hoursAgo({ now }: World, hours: number): string {
  const clock = Math.floor(now / HOUR) * HOUR;
  return new Date(clock - hours * HOUR).toISOString();
}

/** A text in the language of the brand, as the content API words it. */
export const inLanguage = (brand: Brand, text: string) =>
  brand === "vanta" ? { "nl-BE": text } : { "fr-BE": text };
