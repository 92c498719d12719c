import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import { useSelector } from "react-redux";
import { isBetaStaging } from "@/core/config/buildConfig";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { isRenewed } from "@/core/http/queryClient";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { selectUserIsLoggedIn } from "@/core/state/user";
import type { Portfolio } from "../model/Portfolio";
import { PortfolioApiKeys } from "../model/PortfolioApiKeys";
import { PortfolioDetailMapper } from "../model/PortfolioMapper";
import { portfolioKeys } from "./portfolioKeys";
import { findPortfolioInterval } from "./usePortfolioItemsQuery";

const PAGE_SIZE = 20;
/**
 * The milliseconds for which a fetched portfolio counts as fresh, so that components that mount one
 * after another share one response.
 */
const SHARED = 1000;
/** News about a holding is shown for three days, given here in milliseconds. */
const NEWS_AGE = 3 * 24 * 60 * 60 * 1000;
/** The date of the sample news on the staging server. */
const STAGING_NEWS_DATE = "2023-12-01";

const newsDate = () =>
  isBetaStaging()
    ? STAGING_NEWS_DATE
    : new Date(Date.now() - NEWS_AGE).toISOString().slice(0, "YYYY-MM-DD".length);

type PortfolioPage = {
  /** The portfolio with only the holdings from one page of the paginated response. */
  portfolio: Portfolio;
  nextPage?: number;
};

/**
 * Combines the pages of a portfolio response: the totals come from the last page, the holdings from
 * all pages.
 */
const joinPages = ({ pages }: InfiniteData<PortfolioPage>): Portfolio => ({
  ...(pages.at(-1) as PortfolioPage).portfolio,
  // Duplicates are removed, because a holding that moved to the next page between two requests
  // would appear twice.
  issues: getUniqueArrayBy(
    pages.flatMap(({ portfolio }) => portfolio.issues ?? []),
    "urn",
  ),
});

/**
 * Fetches a portfolio with its holdings, page by page. While its screen is hidden, it is refetched
 * only when the reader edits the portfolio or comes back to the app.
 */
export function usePortfolioQuery(urn: string | undefined, isInSight = true) {
  const http = useAxios();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  return useInfiniteQuery({
    queryKey: portfolioKeys.detail(urn ?? ""),
    enabled: Boolean(urn) && isLoggedIn,
    staleTime: SHARED,
    refetchInterval: isInSight && findPortfolioInterval,
    // An open form would undo what the reader has just corrected in another tab.
    refetchOnWindowFocus: (query) => isRenewed(query) || "always",
    initialPageParam: 0,
    queryFn: async ({ pageParam: page }): Promise<PortfolioPage> => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_PORTFOLIO, {
        urn,
        updateAfter: newsDate(),
        size: PAGE_SIZE,
        page,
      });
      const { data } = await http.get<Record<string, unknown> | undefined>(url);
      const portfolio = PortfolioDetailMapper.map(data);
      if (!portfolio) throw new Error("The portfolio cannot be read");
      // A full page means that another page may follow. The raw holdings are counted, because
      // mapping drops invalid ones and would make a full page look like the last.
      const sent = data?.[PortfolioApiKeys.Portfolio.issues];
      const isFull = Array.isArray(sent) && sent.length >= PAGE_SIZE;
      return { portfolio, nextPage: isFull ? page + 1 : undefined };
    },
    getNextPageParam: ({ nextPage }) => nextPage,
    select: joinPages,
  });
}
