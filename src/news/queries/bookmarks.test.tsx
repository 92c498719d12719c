import { QueryClientProvider } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { BOOKMARKS } from "@/content/model/queryKeys";
import {
  actionRequestAddBookmark,
  actionRequestRemoveBookmark,
  bookmarkReducer,
  selectArticleIsBookmarked,
} from "@/content/state/bookmark";
import { AxiosProvider } from "@/core/http/AxiosContext";
import { queryClient } from "@/core/http/queryClient";
import { makePipeline } from "@/core/request/testPipeline";
import type { UserToken } from "@/core/state/token";
import { bookmarkWatchers } from "../workers/bookmarkWorkers";
import { useAllBookmarks, useBookmarks } from "./bookmarks";

const [add, remove] = bookmarkWatchers.map(({ worker }) => worker);
const token: UserToken = {
  type: "user",
  accessToken: "reader",
  refreshToken: "",
  expires: Date.now() + 1e9,
};
const list = (...urns: string[]): [number, unknown] => [
  200,
  { bookmarks: urns.map((urn) => ({ urn })) },
];

test.each([
  ["An added", add, actionRequestAddBookmark("b"), ["a"], ["b", "a"]],
  ["A removed", remove, actionRequestRemoveBookmark("b"), ["b", "a"], ["a"]],
])(
  "%s bookmark stays so in the list and on its button until the server shows it",
  async (_case, worker, action, before, after) => {
    const { answers, run, sent, store } = makePipeline({ token }, { bookmark: bookmarkReducer });
    answers.push(list(...before));
    const { result, unmount } = renderHook(() => [useAllBookmarks(), useBookmarks()][1], {
      wrapper: ({ children }) => (
        <Provider store={store}>
          <QueryClientProvider client={queryClient}>
            <AxiosProvider>{children}</AxiosProvider>
          </QueryClientProvider>
        </Provider>
      ),
    });
    const showsBoth = (urns: string[]) =>
      waitFor(() => {
        const bookmarks = result.current?.data?.pages.flatMap((page) => page.bookmarks);
        const listed = bookmarks?.filter(({ isRemoved }) => !isRemoved).map(({ urn }) => urn);
        const marked = ["b", "a"].filter((urn) =>
          selectArticleIsBookmarked(store.getState() as never, urn),
        );
        expect({ listed, marked }).toEqual({ listed: urns, marked: urns });
      });
    const fetchAgain = async (...urns: string[]) => {
      answers.push(list(...urns));
      await result.current?.refetch();
    };
    await showsBoth(before);

    await run(worker, action);
    await showsBoth(after);
    for (const answer of [before, before, after]) {
      await fetchAgain(...answer);
      await showsBoth(after);
    }
    // From now on the list differs because the reader has changed it on another device.
    await fetchAgain(...before);
    await showsBoth(before);

    // After half a minute the list counts, even if it has never shown the change.
    await run(worker, action);
    await fetchAgain(...before);
    await showsBoth(after);
    const now = Date.now();
    const clock = jest.spyOn(Date, "now").mockImplementation(() => now + 30_000);
    await fetchAgain(...before);
    await showsBoth(before);
    expect(sent).toHaveLength(9);
    clock.mockRestore();
    unmount();
    queryClient.removeQueries({ queryKey: BOOKMARKS });
  },
);
