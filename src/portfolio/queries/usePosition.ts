import { useEffect } from "react";
import type { PortfolioItem } from "../model/Portfolio";
import { usePortfolioQuery } from "./usePortfolioQuery";

/** What the portfolio holds of one issue, on whichever page of it that stands. */
export function usePosition(portfolioUrn: string | undefined, issueUrn: string | undefined) {
  const query = usePortfolioQuery(portfolioUrn);
  const { data: portfolio, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = query;
  const position: PortfolioItem | undefined = portfolio?.issues?.find(
    ({ urn }) => urn === issueUrn,
  );
  // After a failure the next refresh of the portfolio goes on.
  const looksFurther =
    Boolean(issueUrn) && !position && hasNextPage && !isFetching && !isFetchNextPageError;
  useEffect(() => {
    if (looksFurther) fetchNextPage();
  }, [looksFurther, fetchNextPage]);
  return { portfolio, position };
}
