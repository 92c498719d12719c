import type { UseInfiniteQueryResult } from "@tanstack/react-query";

type PagedQuery = Pick<
  UseInfiniteQueryResult,
  "hasNextPage" | "isFetching" | "isFetchingNextPage" | "fetchNextPage"
>;

/**
 * Returns the `onEndReached` callback that fetches a list's next page. React Native calls it only
 * once per list length, so it is withheld during a refetch, when the call would be lost.
 */
export function nextPageOf(query: PagedQuery): (() => void) | undefined {
  const { hasNextPage, isFetching, isFetchingNextPage, fetchNextPage } = query;
  if (!hasNextPage || (isFetching && !isFetchingNextPage)) return undefined;
  return () => {
    if (!isFetchingNextPage) fetchNextPage();
  };
}
