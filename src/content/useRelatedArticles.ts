import { useSelector } from "react-redux";
import type { Article } from "./model/article/Article";
import { type RelatedArticlesState, selectRelatedArticles } from "./state/relatedArticles";

/** The most related articles that stand below an article. */
const SIZE = 6;

/** Returns other articles on the same subject as this one, or undefined until they are fetched. */
export function useRelatedArticles(article: Article): string[] | undefined {
  const urns = useSelector((state: { relatedArticles: RelatedArticlesState }) =>
    selectRelatedArticles(state, article),
  );
  // All articles on a subject share one list, so it can hold the article itself.
  return urns?.filter((urn) => urn !== article.urn).slice(0, SIZE);
}
