import { push } from ".";
import type { PushTopic } from "./types";

const isWhole = (topic?: Partial<PushTopic>): topic is PushTopic =>
  typeof topic?.subscription_id === "string" && typeof topic.display?.name === "string";

/**
 * Fetches the push notification topics that the reader can subscribe to, grouped into sections.
 * Incomplete sections and topics are skipped. Rejects if any request fails.
 */
export async function fetchTopics(...centers: readonly string[]): Promise<PushTopic[]> {
  const answers = await Promise.all(centers.map(push.getPreferenceCenter));
  const sections = answers.flatMap((center) => center?.sections ?? []);
  return sections.flatMap((section) => section?.items ?? []).filter(isWhole);
}
