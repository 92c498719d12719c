import type { Article } from "@/content/model/Article";

/** The video advertisement between two paragraphs; draws nothing yet. */
export function OutstreamVideo(_props: { article?: Article; isFocused?: boolean }) {
  return null;
}
