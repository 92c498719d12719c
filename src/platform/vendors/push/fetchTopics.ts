import { push } from ".";
import type { PushTopic } from "./types";

/** The topics of all these preference centres in their order, or none at all. */
export async function fetchTopics(...centers: readonly string[]): Promise<PushTopic[]> {
  const answers = await Promise.all(centers.map(push.getPreferenceCenter));
  return answers.flatMap((center) => center?.sections ?? []).flatMap(({ items }) => items);
}
