import { useEffect } from "react";
import { useQueryLoad } from "@/core/load/useLoad";
import { usePortfolioQuery } from "./usePortfolioQuery";

/**
 * Returns a portfolio's holding in a security, loading pages until it is found or none are left.
 */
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
