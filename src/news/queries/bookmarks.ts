import { useInfiniteQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { BookmarkMapper } from "@/content/model/Bookmark";
import { actionSetBookmarks } from "@/content/state/bookmark";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { selectUserIsLoggedIn } from "@/core/state/user";

const PAGE_SIZE = 20;
const queryKey = ["bookmarks"];

/** The reader's bookmarks, page by page; each page reaches the store as well. */
export function useBookmarks() {
  const http = useAxios();
  const dispatch = useDispatch();
  const client = useQueryClient();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);

  useEffect(() => {
    if (isLoggedIn) return;
    client.cancelQueries({ queryKey });
    client.removeQueries({ queryKey });
  }, [isLoggedIn, client]);

  return useInfiniteQuery({
    queryKey,
    enabled: isLoggedIn,
    gcTime: 0,
    initialPageParam: 0,
    queryFn: async ({ pageParam: page }) => {
      const url = buildEndpointUrl(ApiConfig.endpoints.FETCH_BOOKMARKS, { page, size: PAGE_SIZE });
      const { data } = await http.get<{ bookmarks?: unknown }>(url);
      const bookmarks = BookmarkMapper.mapArray(data?.bookmarks);
      if (!bookmarks) throw new Error("The bookmarks cannot be read");
      dispatch(actionSetBookmarks(bookmarks));
      return { bookmarks, nextPage: page + 1 };
    },
    getNextPageParam: ({ bookmarks, nextPage }) =>
      bookmarks.length < PAGE_SIZE ? undefined : nextPage,
  });
}

/** Brings all of the reader's bookmarks into the store, so that every button knows its article. */
export function useAllBookmarks(): void {
  const { data, hasNextPage, fetchNextPage } = useBookmarks();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that arrives asks for the next.
  useEffect(() => {
    if (hasNextPage) fetchNextPage();
  }, [data, hasNextPage, fetchNextPage]);
}
