import { useQuery } from "@tanstack/react-query";
import { useStore } from "react-redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import type { Article } from "@/content/model/article/Article";
import { StockMarketIssueMapper } from "@/content/model/issue/StockMarketIssueMapper";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { type RealmState, selectArticleRealmItem } from "@/core/state/realm";
import { QUOTE_INTERVAL } from "../model/IssueValue";

/**
 * The articles in a security's details lack a section and an image caption, so `section` and
 * `mainImage` are omitted to avoid overwriting those of a stored article.
 */
const leaveOutGuesses = ({ section: _section, mainImage: _mainImage, ...known }: Article) => known;

/**
 * Fetches the details of a security and stores its articles before resolving. The details include
 * today's prices, so they are refetched when the reader returns to the app or the page.
 */
export function useStockMarketIssueQuery(urn: string, isFocused: boolean) {
  const http = useAxios();
  const { dispatch, getState } = useStore<{ realm: RealmState }>();
  return useQuery({
    queryKey: ["stockMarketIssue", urn],
    enabled: Boolean(urn) && isFocused,
    staleTime: QUOTE_INTERVAL,
    queryFn: async () => {
      const { data } = await http.get(buildEndpointUrl(ApiConfig.endpoints.ISSUE_DETAIL, { urn }));
      const issue = StockMarketIssueMapper.map(data, true);
      if (!issue?.urn) throw new Error("The issue cannot be read");
      const articles = issue.embedded?.recentArticles?.flatMap((list) => list.articles ?? []);
      if (articles?.length) {
        const isStored = ({ urn }: Article) => selectArticleRealmItem(getState(), urn);
        const news = articles.map((each) => (isStored(each) ? leaveOutGuesses(each) : each));
        await storeFeedContent(dispatch, news, []);
      }
      return issue;
    },
  });
}
