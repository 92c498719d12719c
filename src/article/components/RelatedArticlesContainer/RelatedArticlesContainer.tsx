import type { Article } from "@/content/model/Article";

/** More articles on the same subject; draws nothing yet. */
export function RelatedArticlesContainer(_props: { article: Article }) {
  return null;
}
