import { useQuery } from "@tanstack/react-query";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { SearchDataMapper } from "../model/SearchDataMapper";
import type { SearchIssue } from "../model/SearchIssue";
import { searchOptions } from "./searchLifetime";

/** Fetches the security that best matches the text, if there is one. */
export function useIssueSearch(text: string) {
  const http = useAxios();
  return useQuery({
    queryKey: ["IssueSearch", text],
    enabled: text !== "",
    ...searchOptions,
    // A failed security search is not retried, because the article results are not shown until it
    // has ended.
    retry: false,
    queryFn: async () => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_SEARCH_ARTICLES_ISSUES, {
        value: text,
        page: 0,
        size: 1,
        issueSize: 1,
      });
      return SearchDataMapper.map((await http.get(url)).data) as SearchIssue[];
    },
    select: (issues) => issues.at(0),
  });
}
