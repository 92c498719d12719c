import { RealmArticle } from "@/content/database/RealmArticle";
import { getNewsFeedArticleUrns, type NewsFeed } from "@/content/model/feed/NewsFeed";
import { queryClient } from "@/core/http/queryClient";

/** As many as the largest screen shows at first. */
const FIRST_ARTICLES = 8;

/** The first articles of the last home page, which so stands complete in its first frame. */
export async function readStoredHome(): Promise<void> {
  const feed = queryClient.getQueryData<NewsFeed>(["homepage"]);
  const urns = getNewsFeedArticleUrns(feed).slice(0, FIRST_ARTICLES);
  await Promise.all(urns.map(RealmArticle.load));
}
