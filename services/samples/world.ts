import type { Brand } from "../context.ts";

/** The brand, origin and time for which a response with sample content is built. */
export interface World {
  brand: Brand;
  origin: string;
  now: number;
  /** The number of hidden stories and live posts that a test has published. The default is 0. */
  published?: number;
}

const HOUR = 3_600_000;

/**
 * Returns the ISO time that many hours ago. The clock is rounded down to the hour, so that an
 * article's timestamps, and the app's cached copy, stay valid between requests.
 */
export function hoursAgo({ now }: World, hours: number): string {
  const clock = Math.floor(now / HOUR) * HOUR;
  return new Date(clock - hours * HOUR).toISOString();
}

/** Wraps a text in the content API's localised format, keyed by the brand's language. */
export const inLanguage = (brand: Brand, text: string) =>
  brand === "vanta" ? { "nl-BE": text } : { "fr-BE": text };
