import { useEffect } from "react";
import { useQueryLoad } from "@/core/load/useLoad";
import { usePortfolioQuery } from "./usePortfolioQuery";

/** What the portfolio holds of one issue. Loads page after page until it is found, or all are in. */
export function usePosition(portfolioUrn: string | undefined, issueUrn: string | undefined) {
  const query = usePortfolioQuery(portfolioUrn);
  const { data: portfolio, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = query;
  const position = portfolio?.issues?.find(({ urn }) => urn === issueUrn);
  const load = useQueryLoad(query);
  const looksFurther = !position && hasNextPage && !isFetching && !isFetchNextPageError;
  useEffect(() => {
    if (looksFurther) fetchNextPage();
  }, [looksFurther, fetchNextPage]);
  return { portfolio, position, load, refetch: query.refetch };
}
