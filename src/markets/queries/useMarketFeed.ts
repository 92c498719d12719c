import { useQuery } from "@tanstack/react-query";
import { useDispatch } from "react-redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import type { Article } from "@/content/model/article/Article";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { isTablet } from "@/design/device";
import { device } from "@/platform/system/device";
import type { MarketFeedItem } from "../model/MarketFeedItem";
import { MarketPersonalFeedMapper } from "../model/MarketPersonalFeedMapper";

/** Posts of the live blog: a tablet lists them, a phone shows the newest. */
const BLOG_POSTS = { tablet: 30, phone: 3 };

export type MarketFeed = {
  /** In the order of the server. */
  marketPersonalFeed: MarketFeedItem[];
  /** All articles of the feed, to swipe through. */
  articleUrns: string[];
};

export const marketFeedKey = ["marketFeed"];

/** What the server composed for the reader; it arrives once all its articles are stored. */
export function useMarketFeed() {
  const http = useAxios();
  const dispatch = useDispatch();
  return useQuery({
    queryKey: marketFeedKey,
    queryFn: async (): Promise<MarketFeed> => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_MARKET_PERSONAL_FEED, {
        size: isTablet() ? BLOG_POSTS.tablet : BLOG_POSTS.phone,
      });
      const { data } = await http.get(url, { headers: { "X-UDID": device.uniqueId } });
      const mapped = MarketPersonalFeedMapper.map(data, true);
      if (!mapped) throw new Error("The market feed cannot be read");
      const { marketPersonalFeed, articles } = mapped;
      // The issues of a teaser know their day change only, which is all that cells draw.
      await storeFeedContent(dispatch, articles as Article[], []);
      return { marketPersonalFeed, articleUrns: articles.map(({ urn }) => urn) };
    },
  });
}
