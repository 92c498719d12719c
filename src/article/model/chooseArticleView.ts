import type { Article } from "@/content/model/article/Article";

type ArticleView = "skeleton" | "offline" | "paywall" | "website" | "article";

type Known = {
  /** As stored; a list may have told only a little of it. */
  article?: Pick<Article, "urn" | "extraParameters">;
  isOffline: boolean;
  /** The page of the article could not be loaded. */
  isError: boolean;
  hasAccess?: boolean;
  /** Counts as access: whoever may read never sees the paywall, not even for a moment. */
  isAccessLoading: boolean;
};

/** What an article's page shows, by the first rule that applies. */
export function chooseArticleView(known: Known): ArticleView {
  const { article, isOffline, isError, hasAccess, isAccessLoading } = known;
  if (isOffline) return "offline";
  if (!article) return isError ? "website" : "skeleton";
  if (!hasAccess && !isAccessLoading) return "paywall";
  return isError || article.extraParameters?.redirectUrl ? "website" : "article";
}
