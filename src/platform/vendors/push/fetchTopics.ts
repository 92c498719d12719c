import { push } from ".";
import type { PushTopic } from "./types";

const isWhole = (topic?: Partial<PushTopic>): topic is PushTopic =>
  typeof topic?.subscription_id === "string" && typeof topic.display?.name === "string";

/**
 * The topics of all these preference centres in their order. Fails when one of the requests fails;
 * an incomplete section or topic is only left out.
 */
export async function fetchTopics(...centers: readonly string[]): Promise<PushTopic[]> {
  const answers = await Promise.all(centers.map(push.getPreferenceCenter));
  const sections = answers.flatMap((center) => center?.sections ?? []);
  return sections.flatMap((section) => section?.items ?? []).filter(isWhole);
}
