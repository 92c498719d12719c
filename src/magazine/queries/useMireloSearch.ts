import { useInfiniteQuery } from "@tanstack/react-query";
import { getSearchAgency } from "@/content/model/getSearchAgency";
import { getSearchLanguage } from "@/core/config/agencies";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { MireloSearchDataMapper } from "@/search/model/SearchDataMapper";
import { searchOptions } from "@/search/queries/searchLifetime";

const PAGE_SIZE = 15;

/** Searches the magazine's articles, one page of results at a time. */
export function useMireloSearch(text: string) {
  const http = useAxios();
  return useInfiniteQuery({
    queryKey: ["mireloSearch", text],
    enabled: text !== "",
    ...searchOptions,
    initialPageParam: 0,
    queryFn: async ({ pageParam }) => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_MIRELO_SEARCH_ARTICLES, {
        agency: getSearchAgency(),
        value: text,
        page: pageParam,
        size: PAGE_SIZE,
        language: getSearchLanguage(),
      });
      const page = MireloSearchDataMapper.map((await http.get(url)).data, true);
      if (!page) throw new Error("The answer holds no search results");
      return page;
    },
    getNextPageParam: ({ currentPage = 0, total = 0 }) =>
      currentPage * PAGE_SIZE < total ? currentPage + 1 : undefined,
    select: ({ pages }) => ({
      // Duplicate search results are removed. They occur when a newly published article pushes a
      // result onto the next page.
      hits: getUniqueArrayBy(
        pages.flatMap(({ feed }) => feed),
        "url",
      ),
      total: pages[0].total,
    }),
  });
}
