import type { Article } from "@/content/model/article/Article";
import type { LoadState } from "@/core/load/loadState";

type ArticleView = "skeleton" | "offline" | "unchecked" | "paywall" | "website" | "article";

type Known = {
  /** The stored copy, which may be no more than a teaser from a list. */
  article?: Pick<Article, "urn" | "extraParameters">;
  load: LoadState;
  access: {
    hasAccess?: boolean;
    /** The text shows during the first check, so that a subscriber never has to wait for it. */
    isFirstCheck: boolean;
    load: LoadState;
  };
};

/** What an article's page shows, by the first rule that applies. */
export function chooseArticleView({ article, load, access }: Known): ArticleView {
  if (load.state === "noAnswer") return "offline";
  const isError = load.state === "failed";
  if (!article) return isError ? "website" : "skeleton";
  if (!access.hasAccess && !access.isFirstCheck) {
    // A failed check is no refusal: a subscriber must not be asked to subscribe.
    const hasFailed = access.load.state === "failed" || access.load.state === "noAnswer";
    return access.hasAccess === false && !hasFailed ? "paywall" : "unchecked";
  }
  return isError || article.extraParameters?.redirectUrl ? "website" : "article";
}
