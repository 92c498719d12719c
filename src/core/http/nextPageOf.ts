import type { UseInfiniteQueryResult } from "@tanstack/react-query";

type PagedQuery = Pick<
  UseInfiniteQueryResult,
  "hasNextPage" | "isFetching" | "isFetchingNextPage" | "fetchNextPage"
>;

/**
 * For the end of a list, which is told of once. There is nothing to ask for while the pages that
 * stand are fetched anew: afterwards the list tells of its end again.
 */
export function nextPageOf(query: PagedQuery): (() => void) | undefined {
  const { hasNextPage, isFetching, isFetchingNextPage, fetchNextPage } = query;
  if (!hasNextPage || (isFetching && !isFetchingNextPage)) return undefined;
  return () => {
    if (!isFetchingNextPage) fetchNextPage();
  };
}
