import type { Brand } from "../context.ts";

/** The topic ids of the weekend magazine's categories, as [Vanta, Lumeo]. */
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

export const topicUrn = (brand: Brand, topic: Topic) =>
  chapterUrn(topics[topic][brand === "vanta" ? 0 : 1]);

/**
 * Each chapter of the magazine's restaurant and hotel guides has a topic, by which the app requests
 * the chapter's articles.
 */
export const chapterUrn = (chapter: number) => `urn:taxonomy-topic:${chapter}`;
