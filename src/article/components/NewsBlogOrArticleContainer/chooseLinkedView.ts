import { mustOpenUrlInAppBrowser } from "@/content/model/websiteUrl";
import {
  type ActionStatus,
  isActionStatusError,
  isActionStatusOffline,
} from "@/core/state/actionStatuses";

type LinkedView = "item" | "loader" | "offline" | "website" | "nothing";

type Known = {
  /** The address of the link. */
  url?: string;
  hasItem: boolean;
  /** What is stored is as new as it gets for now. */
  isReady: boolean;
  blogFetch?: ActionStatus;
  articleFetch?: ActionStatus;
};

const isRefused = (status?: ActionStatus) =>
  isActionStatusError(status) && !isActionStatusOffline(status);

/** Whether the services know neither a blog nor an article of this number. */
export const isUnknown = ({ blogFetch, articleFetch }: Pick<Known, "blogFetch" | "articleFetch">) =>
  isRefused(blogFetch) && isRefused(articleFetch);

/** What a link that names only a number shows, by the first rule that applies. */
export function chooseLinkedView({ url, hasItem, isReady, ...fetches }: Known): LinkedView {
  if (mustOpenUrlInAppBrowser(url)) return "website";
  if (hasItem) return isReady ? "item" : "loader";
  if (isUnknown(fetches)) return url ? "website" : "nothing";
  // The article is asked for last.
  const { blogFetch, articleFetch } = fetches;
  const isOffline = isActionStatusOffline(blogFetch) || isActionStatusOffline(articleFetch);
  return isOffline && isActionStatusError(articleFetch) ? "offline" : "loader";
}
