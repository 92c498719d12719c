import { useQuery } from "@tanstack/react-query";
import { useDispatch, useSelector } from "react-redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import type { Article } from "@/content/model/article/Article";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { isTablet } from "@/design/device";
import { device } from "@/platform/system/device";
import type { MarketFeedItem } from "../model/MarketFeedItem";
import { MarketPersonalFeedMapper } from "../model/MarketPersonalFeedMapper";

/** The number of live blog posts to request. A phone shows only the newest few. */
const BLOG_POSTS = { tablet: 30, phone: 3 };

export type MarketFeed = {
  /** The market feed's entries in the server's order. */
  marketPersonalFeed: MarketFeedItem[];
  /** The URNs of all articles in the market feed, which the reader can swipe through. */
  articleUrns: string[];
};

export const marketFeedKey = ["marketFeed"];

/** Fetches the personalised market feed. The query resolves once its articles are stored. */
export function useMarketFeed() {
  const http = useAxios();
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  return useQuery({
    // A visitor's feed lacks the reader's portfolio and watchlist, so it is not shown after a login.
    queryKey: [...marketFeedKey, isLoggedIn],
    queryFn: async (): Promise<MarketFeed> => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_MARKET_PERSONAL_FEED, {
        size: isTablet() ? BLOG_POSTS.tablet : BLOG_POSTS.phone,
      });
      const { data } = await http.get(url, { headers: { "X-UDID": device.uniqueId } });
      const mapped = MarketPersonalFeedMapper.map(data, true);
      if (!mapped) throw new Error("The market feed cannot be read");
      const { marketPersonalFeed, articles } = mapped;
      // The securities in the market feed's articles lack most fields of the `Article` type. The
      // cast is safe because a teaser shows only their day change.
      await storeFeedContent(dispatch, articles as Article[], []);
      return { marketPersonalFeed, articleUrns: articles.map(({ urn }) => urn) };
    },
  });
}
