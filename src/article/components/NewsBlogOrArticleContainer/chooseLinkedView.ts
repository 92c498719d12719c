import type { Article } from "@/content/model/article/Article";
import { mustOpenUrlInAppBrowser } from "@/content/model/websiteUrl";
import type { LoadState } from "@/core/load/loadState";

export type LinkedView = "item" | "status" | "website" | "redirect" | "nothing";

type Known = {
  /** The URL of the link that was opened. */
  url?: string;
  /**
   * Whether the ID in a deep link matches a stored live blog. A live blog takes precedence over an
   * article with the same ID.
   */
  hasBlog?: boolean;
  article?: Pick<Article, "extraParameters">;
  load: LoadState;
  /** Whether the server has neither a blog nor an article with this ID. */
  isUnknown?: boolean;
};

/** Decides what to show for a link that identifies an article or live blog only by a numeric ID. */
export function chooseLinkedView({ url, hasBlog, article, load, isUnknown }: Known): LinkedView {
  if (mustOpenUrlInAppBrowser(url)) return "website";
  if (hasBlog) return load.state === "ready" ? "item" : "status";
  if (load.state !== "ready" && load.state !== "failed") return "status";
  if (article) return article.extraParameters?.redirectUrl ? "redirect" : "item";
  if (url) return "website";
  return isUnknown ? "nothing" : "status";
}
