import type { Article } from "@/content/model/article/Article";
import type { LoadState } from "@/core/load/loadState";

type ArticleView = "skeleton" | "offline" | "unchecked" | "paywall" | "website" | "article";

type Known = {
  /** The stored article, which may contain only the teaser fields from a list. */
  article?: Pick<Article, "urn" | "extraParameters">;
  load: LoadState;
  access: {
    hasAccess?: boolean;
    /**
     * True until the first paywall access check ends. The article is shown meanwhile, so
     * subscribers never wait.
     */
    isFirstCheck: boolean;
    load: LoadState;
  };
  /** Whether the website's page already stands in for the article. It stays until the reader leaves. */
  isOnWebsite?: boolean;
};

/** Decides what an article's page shows, such as the article itself, the paywall or an error. */
export function chooseArticleView({ article, load, access, isOnWebsite }: Known): ArticleView {
  if (load.state === "noAnswer" && !isOnWebsite) return "offline";
  const isError = isOnWebsite || load.state === "failed";
  if (!article) return isError ? "website" : "skeleton";
  if (!access.hasAccess && !access.isFirstCheck) {
    // A failed access check must not show the paywall, because the reader may be a subscriber.
    const hasFailed = access.load.state === "failed" || access.load.state === "noAnswer";
    return access.hasAccess === false && !hasFailed ? "paywall" : "unchecked";
  }
  return isError || article.extraParameters?.redirectUrl ? "website" : "article";
}
