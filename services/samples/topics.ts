import type { Brand } from "../context.ts";

/** Taxonomy topics of the weekend magazine: number for Vanta, number for Lumeo. */
const topics = {
  food: [163, 121],
  travel: [175, 133],
  interior: [178, 136],
  design: [180, 137],
  car: [181, 138],
  fashion: [184, 141],
  architecture: [189, 146],
  art: [190, 147],
  sport: [192, 149],
  lifestyle: [194, 151],
} satisfies Record<string, [number, number]>;

export type Topic = keyof typeof topics;

/** Topic numbers of the yearly address guides, from and to. */
const guides: Record<Brand, { food: [number, number][]; travel: [number, number][] }> = {
  vanta: {
    food: [
      [267, 298],
      [324, 365],
      [389, 407],
      [439, 443],
    ],
    travel: [
      [299, 323],
      [366, 375],
      [408, 412],
    ],
  },
  lumeo: {
    food: [
      [208, 239],
      [265, 375],
      [398, 414],
      [444, 447],
    ],
    travel: [
      [240, 264],
      [376, 385],
      [415, 419],
    ],
  },
};

export const topicUrn = (brand: Brand, topic: Topic) =>
  `urn:taxonomy-topic:${topics[topic][brand === "vanta" ? 0 : 1]}`;

/** The topic behind a taxonomy URN; a chapter of a guide shows the stories of its subject. */
export function topicOfUrn(brand: Brand, urn: string): Topic | undefined {
  const named = (Object.keys(topics) as Topic[]).find((topic) => topicUrn(brand, topic) === urn);
  if (named) return named;
  const number = Number(urn.replace("urn:taxonomy-topic:", ""));
  const covers = ([from, to]: [number, number]) => number >= from && number <= to;
  if (guides[brand].food.some(covers)) return "food";
  return guides[brand].travel.some(covers) ? "travel" : undefined;
}
