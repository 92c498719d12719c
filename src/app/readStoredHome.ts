import { getNewsFeedArticleUrns, type NewsFeed } from "../content/model/NewsFeed";
import { RealmArticle } from "../core/database/RealmArticle";
import { queryClient } from "../core/queryClient";

/** The articles of the last home page, so that it stands complete in its first frame. */
export async function readStoredHome(): Promise<void> {
  const feed = queryClient.getQueryData<NewsFeed>(["homepage"]);
  await Promise.all(getNewsFeedArticleUrns(feed).map(RealmArticle.load));
}
