import { useQuery } from "@tanstack/react-query";
import { useDispatch } from "react-redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import { NewsFeedMapper } from "@/content/model/feed/NewsFeedMapper";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";

const timeOf = ({ updatedOn }: NewsItem) => (updatedOn ? Date.parse(updatedOn) : 0);

/**
 * Sorts the market news newest first. Undated items come last, and ties keep the server's order.
 */
export const newestFirst = (items: readonly NewsItem[]): NewsItem[] =>
  [...items].sort((one, other) => timeOf(other) - timeOf(one));

/** Fetches the market news. The query resolves once its articles and blogs are stored. */
export function useMarketNews() {
  const http = useAxios();
  const dispatch = useDispatch();
  return useQuery({
    queryKey: ["marketNews"],
    queryFn: async () => {
      const { data } = await http.get(ApiConfig.endpoints.GET_MARKET_NEWS.path);
      const mapped = NewsFeedMapper.map(data, true, { ignoreHeadlines: true });
      if (!mapped) throw new Error("The market news cannot be read");
      await storeFeedContent(dispatch, mapped.articles, mapped.blogArticles);
      return newestFirst(mapped.newsFeed.newsItems);
    },
  });
}
