import type { UseInfiniteQueryResult } from "@tanstack/react-query";

type PagedQuery = Pick<
  UseInfiniteQueryResult,
  "hasNextPage" | "isFetching" | "isFetchingNextPage" | "fetchNextPage"
>;

/**
 * Returns a list's `onEndReached` callback, which React Native calls only once. There is no
 * callback while the loaded pages are refetched, so the list reports its end again afterwards.
 */
export function nextPageOf(query: PagedQuery): (() => void) | undefined {
  const { hasNextPage, isFetching, isFetchingNextPage, fetchNextPage } = query;
  if (!hasNextPage || (isFetching && !isFetchingNextPage)) return undefined;
  return () => {
    if (!isFetchingNextPage) fetchNextPage();
  };
}
