import { useInfiniteQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { useDispatch, useSelector, useStore } from "react-redux";
import { BookmarkMapper } from "@/content/model/article/Bookmark";
import { BOOKMARKS } from "@/content/model/queryKeys";
import {
  actionReplaceBookmarks,
  actionSetBookmarks,
  type BookmarkState,
} from "@/content/state/bookmark";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { useQueryLoad } from "@/core/load/useLoad";
import { mapList } from "@/core/mapping/mapList";
import { selectUserIsLoggedIn } from "@/core/state/user";

const PAGE_SIZE = 20;

/**
 * Fetches the reader's bookmarks page by page and copies each page to the Redux store. An unchanged
 * list that is younger than `staleTime` is not refetched when the screen opens.
 */
export function useBookmarks(staleTime = 0) {
  const http = useAxios();
  const { dispatch, getState } = useStore<{ bookmark: BookmarkState }>();
  const client = useQueryClient();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);

  useEffect(() => {
    if (isLoggedIn) return;
    client.cancelQueries({ queryKey: BOOKMARKS });
    client.removeQueries({ queryKey: BOOKMARKS });
  }, [isLoggedIn, client]);

  return useInfiniteQuery({
    queryKey: BOOKMARKS,
    enabled: isLoggedIn,
    gcTime: 0,
    staleTime,
    initialPageParam: 0,
    queryFn: async ({ pageParam: page, signal }) => {
      const url = buildEndpointUrl(ApiConfig.endpoints.FETCH_BOOKMARKS, { page, size: PAGE_SIZE });
      const { data } = await http.get<{ bookmarks: unknown[] }>(url);
      const answer = mapList(BookmarkMapper, data.bookmarks, "urn");
      // The response to a cancelled request is discarded, because it may predate a bookmark change.
      if (signal.aborted) throw new Error("A newer answer is on its way");
      dispatch(actionSetBookmarks(answer));
      // Bookmarks that are in Redux keep their object, so that their rows are not remounted. The
      // others are removed, although the server's list does not show it yet.
      const { items, unconfirmed } = getState().bookmark;
      const known = new Map(items.map((one) => [one.urn, one]));
      const bookmarks = answer.map((one) => known.get(one.urn) ?? { ...one, isRemoved: true });
      // The newest bookmarks are at the top, also those that the server's list does not show yet.
      if (page === 0)
        for (const { item, isAdded } of unconfirmed)
          if (isAdded && !answer.some(({ urn }) => urn === item.urn)) bookmarks.unshift(item);
      return {
        bookmarks,
        nextPage: data.bookmarks.length < PAGE_SIZE ? undefined : page + 1,
      };
    },
    getNextPageParam: ({ nextPage }) => nextPage,
  });
}

/** Loads all bookmarks into the store, so that every bookmark button shows the right state. */
export function useAllBookmarks(): void {
  const dispatch = useDispatch();
  const query = useBookmarks();
  const { data, hasNextPage, fetchNextPage, isFetching, isError } = query;
  // `useQueryLoad` is called only because it retries a page of bookmarks that failed to load.
  useQueryLoad(query);
  useEffect(() => {
    if (hasNextPage && !isFetching && !isError) fetchNextPage();
  }, [hasNextPage, isFetching, isError, fetchNextPage]);

  // Once all pages of bookmarks are fetched, they replace the list in Redux, so that bookmarks
  // deleted on the server disappear.
  useEffect(() => {
    if (!data || hasNextPage) return;
    dispatch(actionReplaceBookmarks(data.pages.flatMap(({ bookmarks }) => bookmarks)));
  }, [data, hasNextPage, dispatch]);
}
