import { keepPreviousData, useQuery } from "@tanstack/react-query";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { mapList } from "@/core/mapping/mapList";
import { searchOptions } from "@/search/queries/searchLifetime";
import type { IssueSearchType } from "../model/IssueSearchType";
import { PortfolioSearchIssuehMapper } from "../model/PortfolioMapper";

const LARGEST_NUMBER = 20;

/** Searches for securities of one type. The previous results stay until the new ones arrive. */
export function usePortfolioIssueSearch(text: string, type: IssueSearchType, enabled = true) {
  const http = useAxios();
  return useQuery({
    queryKey: [`portfolioIssueSearch_${type}`, text],
    enabled: enabled && text !== "",
    ...searchOptions,
    placeholderData: keepPreviousData,
    queryFn: async () => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_PORTFOLIO_ISSUE_SEARCH, {
        value: text,
        type,
        page: 0,
        size: LARGEST_NUMBER,
      });
      const { data } = await http.get<{ results?: unknown }>(url);
      return mapList(PortfolioSearchIssuehMapper, data.results, "issueUrn");
    },
  });
}
