import type { Article } from "@/content/model/article/Article";
import { mustOpenUrlInAppBrowser } from "@/content/model/websiteUrl";
import type { LoadState } from "@/core/load/loadState";

type LinkedView = "item" | "status" | "website" | "redirect" | "nothing";

type Known = {
  /** The address of the link. */
  url?: string;
  /** What is stored under the number: a blog, else an article. */
  hasBlog?: boolean;
  article?: Pick<Article, "extraParameters">;
  load: LoadState;
  /** The services know neither a blog nor an article of this number. */
  isUnknown?: boolean;
};

/** What a link that names only a number shows, by the first rule that applies. */
export function chooseLinkedView({ url, hasBlog, article, load, isUnknown }: Known): LinkedView {
  if (mustOpenUrlInAppBrowser(url)) return "website";
  if (hasBlog) return load.state === "ready" ? "item" : "status";
  if (load.state !== "ready" && load.state !== "failed") return "status";
  if (article) return article.extraParameters?.redirectUrl ? "redirect" : "item";
  if (url) return "website";
  return isUnknown ? "nothing" : "status";
}
