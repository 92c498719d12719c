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

/** The first render waits this many milliseconds for the home page, then shows a skeleton. */
const LIMIT = 1000;

/** Preloads the lead image of the home page while the first screen renders. */
async function fetchLeadPicture(feed: NewsFeed | undefined): Promise<void> {
  const breaking = feed?.breaking?.find(({ position }) => position === -2);
  const lead = breaking ?? feed?.headline;
  const article = lead && (await RealmArticle.load(lead.urn));
  const ratio = breaking ? AspectRatio._1_1 : AspectRatio._16_9;
  const address = getImageUrl(article?.mainImage, ratio);
  if (address) await fetchPicture(address);
}

/** Prefetches the home feed when none is cached, so that the first render already has content. */
export async function fetchFirstHome(store: AppStore): Promise<void> {
  // The news feed is prefetched only if the app starts on the news home page. Tablets start on the
  // print edition instead, and a deep link starts on the linked page.
  const isFirst = !isTablet() && /^\/(\?|$)/.test(readAddressBar());
  if (!isFirst || !selectAvailableToken(store.getState())) return;
  const query = homepageQuery(createHttpClient(store), store.dispatch);
  if (queryClient.getQueryData(query.queryKey)) return;
  await within(LIMIT, queryClient.prefetchQuery(query));
  fetchLeadPicture(queryClient.getQueryData(query.queryKey)).catch(() => undefined);
}
