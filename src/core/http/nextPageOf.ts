import type { UseInfiniteQueryResult } from "@tanstack/react-query";

type PagedQuery = Pick<
  UseInfiniteQueryResult,
  "hasNextPage" | "isFetching" | "isFetchingNextPage" | "fetchNextPage"
>;

/**
 * Returns the `onEndReached` callback that fetches a list's next page, or undefined during a
 * refetch. React Native calls `onEndReached` only once per list length, so a call that came during
 * a refetch and was ignored would never be repeated.
 */
export function nextPageOf(query: PagedQuery): (() => void) | undefined {
  const { hasNextPage, isFetching, isFetchingNextPage, fetchNextPage } = query;
  if (!hasNextPage || (isFetching && !isFetchingNextPage)) return undefined;
  return () => {
    if (!isFetchingNextPage) fetchNextPage();
  };
}
