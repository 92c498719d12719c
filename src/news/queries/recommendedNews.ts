import { useQuery } from "@tanstack/react-query";
import { useDispatch, useSelector } from "react-redux";
import type { Dispatch } from "redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import { mapArticleFeed } from "@/content/model/feed/mapArticleFeed";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { createNewsItemsFromArticles } from "@/content/model/feed/newsItemsFromArticles";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { HttpClient } from "@/core/http/createHttpClient";
import { outcomeOfQuery } from "@/core/load/loadState";
import { useRecovery } from "@/core/load/useRecovery";
import { selectIsKeyAccount } from "@/core/state/configuration";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { device } from "@/platform/system/device";

async function fetchRecommendedNews(
  http: HttpClient,
  dispatch: Dispatch,
  includeKeyAccountData: boolean,
): Promise<NewsItem[]> {
  const values = { includeKeyAccountData, cookieId: device.uniqueId };
  const url = buildEndpointUrl(ApiConfig.endpoints.GET_RECOMMENDED_NEWS, values);
  const { data } = await http.get(url);
  const articles = mapArticleFeed(data);
  await storeFeedContent(dispatch, articles, []);
  return createNewsItemsFromArticles(articles);
}

/** Fetches the recommended articles for a logged-in reader. */
export function useRecommendedNews() {
  const http = useAxios();
  const dispatch = useDispatch();
  const isKeyAccount = useSelector(selectIsKeyAccount);
  const query = useQuery({
    queryKey: ["recommendedNews"],
    queryFn: () => fetchRecommendedNews(http, dispatch, isKeyAccount),
    enabled: useSelector(selectUserIsLoggedIn),
  });
  useRecovery(outcomeOfQuery(query), query.refetch);
  return query;
}
