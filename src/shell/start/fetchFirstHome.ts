import { RealmArticle } from "@/content/database/RealmArticle";
import type { NewsFeed } from "@/content/model/feed/NewsFeed";
import { AspectRatio, getImageUrl } from "@/core/config/images";
import { createHttpClient } from "@/core/http/createHttpClient";
import { queryClient } from "@/core/http/queryClient";
import { selectAvailableToken } from "@/core/state/token";
import { within } from "@/core/within";
import { isTablet } from "@/design/device";
import { homepageQuery } from "@/news/queries/homepageFeed";
import { readAddressBar } from "@/platform/browser/address";
import { fetchPicture } from "@/platform/views/picture";
import type { AppStore } from "../createStore";

/** Milliseconds that the first frame waits for the page; then it shows its outline. */
const LIMIT = 1000;

/** The largest picture of the first frame comes while that is drawn. */
async function fetchLeadPicture(feed: NewsFeed | undefined): Promise<void> {
  const breaking = feed?.breaking?.find(({ position }) => position === -2);
  const lead = breaking ?? feed?.headline;
  const article = lead && (await RealmArticle.load(lead.urn));
  const ratio = breaking ? AspectRatio._1_1 : AspectRatio._16_9;
  const address = getImageUrl(article?.mainImage, ratio);
  if (address) await fetchPicture(address);
}

/** The home page of somebody who has none stored: asked for early, it is drawn only once. */
export async function fetchFirstHome(store: AppStore): Promise<void> {
  // Tablets begin with the newspaper, and a link with what it names.
  const isFirst = !isTablet() && /^\/(\?|$)/.test(readAddressBar());
  if (!isFirst || !selectAvailableToken(store.getState())) return;
  const query = homepageQuery(createHttpClient(store), store.dispatch);
  if (queryClient.getQueryData(query.queryKey)) return;
  await within(LIMIT, queryClient.prefetchQuery(query));
  fetchLeadPicture(queryClient.getQueryData(query.queryKey)).catch(() => undefined);
}
