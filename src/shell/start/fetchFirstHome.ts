import { createHttpClient } from "@/core/http/createHttpClient";
import { queryClient } from "@/core/http/queryClient";
import { selectAvailableToken } from "@/core/state/token";
import { within } from "@/core/within";
import { isTablet } from "@/design/device";
import { homepageQuery } from "@/news/queries/homepageFeed";
import { readAddressBar } from "@/platform/addressBar";
import type { AppStore } from "../createStore";

/** Milliseconds that the first frame waits for the page; then it shows its outline. */
const LIMIT = 1000;

/** The home page of somebody who has none stored: asked for early, it is drawn only once. */
export async function fetchFirstHome(store: AppStore): Promise<void> {
  // Tablets begin with the newspaper, and a link with what it names.
  const isFirst = !isTablet() && /^\/(\?|$)/.test(readAddressBar());
  if (!isFirst || !selectAvailableToken(store.getState())) return;
  const query = homepageQuery(createHttpClient(store), store.dispatch);
  if (queryClient.getQueryData(query.queryKey)) return;
  await within(LIMIT, queryClient.prefetchQuery(query));
}
