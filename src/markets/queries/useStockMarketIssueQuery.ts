import { useQuery } from "@tanstack/react-query";
import { useDispatch } from "react-redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import { StockMarketIssueMapper } from "@/content/model/issue/StockMarketIssueMapper";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { QUOTE_INTERVAL } from "../model/IssueValue";

/**
 * Fetches the details of a security and stores its articles before resolving. The details include
 * today's prices, so they are refetched when the reader returns to the app or the page.
 */
export function useStockMarketIssueQuery(urn: string, isFocused: boolean) {
  const http = useAxios();
  const dispatch = useDispatch();
  return useQuery({
    queryKey: ["stockMarketIssue", urn],
    enabled: Boolean(urn) && isFocused,
    staleTime: QUOTE_INTERVAL,
    queryFn: async () => {
      const { data } = await http.get(buildEndpointUrl(ApiConfig.endpoints.ISSUE_DETAIL, { urn }));
      const issue = StockMarketIssueMapper.map(data, true);
      if (!issue?.urn) throw new Error("The issue cannot be read");
      const articles = issue.embedded?.recentArticles?.flatMap((list) => list.articles ?? []);
      if (articles?.length) await storeFeedContent(dispatch, articles, []);
      return issue;
    },
  });
}
