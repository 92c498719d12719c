import { useQuery } from "@tanstack/react-query";
import { useDispatch } from "react-redux";
import type { Dispatch } from "redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import { NewsArticleFeedMapper } from "@/content/model/feed/NewsArticleFeedMapper";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { HttpClient } from "@/core/http/createHttpClient";

const { GET_CUSTOM_NODE_NEWS_FEED, GET_CUSTOM_SECTION_FEED } = ApiConfig.endpoints;

async function fetchNewsSection(
  http: HttpClient,
  dispatch: Dispatch,
  section: string,
  node?: string,
): Promise<NewsItem[]> {
  const url = node
    ? buildEndpointUrl(GET_CUSTOM_NODE_NEWS_FEED, { section, node })
    : buildEndpointUrl(GET_CUSTOM_SECTION_FEED, { section });
  const { data } = await http.get(url);
  const mapped = NewsArticleFeedMapper.map(data);
  if (!mapped) throw new Error("The section's feed cannot be read");
  const { articles, blogArticles, newsArticles } = mapped;
  await storeFeedContent(dispatch, articles, blogArticles);
  return newsArticles;
}

/** Fetches the latest articles of a newspaper section, or of one subsection (node). */
export function useCustomNewsSection(section: string, node?: string) {
  const http = useAxios();
  const dispatch = useDispatch();
  return useQuery({
    queryKey: [node || section],
    queryFn: () => fetchNewsSection(http, dispatch, section, node),
  });
}
