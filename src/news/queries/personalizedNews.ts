import { useQuery } from "@tanstack/react-query";
import { useSelector, useStore } from "react-redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import { mapArticleFeed } from "@/content/model/feed/mapArticleFeed";
import { createPersonalizedNewsFromArticles } from "@/content/model/feed/newsItemsFromArticles";
import { PERSONALIZED_NEWS } from "@/content/model/queryKeys";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { holdReader } from "@/core/presentReader";
import type { TokenState } from "@/core/state/token";
import { selectUserIsLoggedIn } from "@/core/state/user";

const { GET_PERSONALIZED_NEWS } = ApiConfig.endpoints;

/** Fetches the reader's personalized news, including the reasons why each article was chosen. */
export function usePersonalizedNews() {
  const http = useAxios();
  const { dispatch, getState } = useStore<{ token: TokenState }>();
  return useQuery({
    queryKey: PERSONALIZED_NEWS,
    enabled: useSelector(selectUserIsLoggedIn),
    queryFn: async () => {
      const checkReader = holdReader(getState);
      const { data } = await http.get(GET_PERSONALIZED_NEWS.path);
      const articles = mapArticleFeed(data);
      await storeFeedContent(dispatch, articles, []);
      checkReader();
      return createPersonalizedNewsFromArticles(articles);
    },
  });
}
