import { useInfiniteQuery } from "@tanstack/react-query";
import { getSearchAgency } from "@/content/model/getSearchAgency";
import { getSearchLanguage } from "@/core/config/agencies";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { SearchArticle } from "../model/SearchArticle";
import { SearchDataMapper } from "../model/SearchDataMapper";
import { searchOptions } from "./searchLifetime";

const PAGE_SIZE = 15;

type Paging = { currentPage?: number; total?: number };

/** Fetches the results of the website's article search, page by page. */
export function useSearchArticles(text: string) {
  const http = useAxios();
  return useInfiniteQuery({
    queryKey: ["SearchArticles", text],
    enabled: text !== "",
    ...searchOptions,
    initialPageParam: 0,
    queryFn: async ({ pageParam }) => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_SEARCH_ARTICLES, {
        agency: getSearchAgency(),
        value: text,
        page: pageParam,
        size: PAGE_SIZE,
        language: getSearchLanguage(),
      });
      const { data } = await http.get<Paging>(url);
      const feed = SearchDataMapper.map(data) as SearchArticle[];
      return { feed, currentPage: data.currentPage ?? 0, total: data.total ?? 0 };
    },
    getNextPageParam: ({ currentPage, total }, pages) =>
      pages.length * PAGE_SIZE < total ? currentPage + 1 : undefined,
  });
}
