import type { Brand } from "../context.ts";

/** The brand, origin and time for which a response with sample content is built. */
export interface World {
  brand: Brand;
  origin: string;
  now: number;
  /** How many of the initially hidden sample stories and live posts a test has published so far. */
  published?: number;
}

const HOUR = 3_600_000;

/**
 * Returns the ISO timestamp of `hours` hours ago, counted from the start of the current hour.
 * Without that rounding, a sample article would seem to have changed at every request.
 */
export function hoursAgo({ now }: World, hours: number): string {
  const clock = Math.floor(now / HOUR) * HOUR;
  return new Date(clock - hours * HOUR).toISOString();
}

/** Wraps a text in the content API's localised format, keyed by the brand's language. */
export const inLanguage = (brand: Brand, text: string) =>
  brand === "vanta" ? { "nl-BE": text } : { "fr-BE": text };
