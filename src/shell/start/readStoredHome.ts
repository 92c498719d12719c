import { RealmArticle } from "@/content/database/RealmArticle";
import { getNewsFeedArticleUrns, type NewsFeed } from "@/content/model/feed/NewsFeed";
import { queryClient } from "@/core/http/queryClient";

/** The number of articles that the largest screen shows without scrolling. */
const FIRST_ARTICLES = 8;

/** Loads the first articles of the cached home page, so that its first render is complete. */
export async function readStoredHome(): Promise<void> {
  const feed = queryClient.getQueryData<NewsFeed>(["homepage"]);
  const urns = getNewsFeedArticleUrns(feed).slice(0, FIRST_ARTICLES);
  await Promise.all(urns.map(RealmArticle.load));
}
