import { BOOKMARKS } from "@/content/model/queryKeys";
import {
  ACTION_ADD_BOOKMARK,
  ACTION_REMOVE_BOOKMARK,
  actionRequestAddBookmark,
  actionRequestRemoveBookmark,
  bookmarkReducer,
} from "@/content/state/bookmark";
import { queryClient } from "@/core/http/queryClient";
import { makePipeline } from "@/core/request/testPipeline";
import type { UserToken } from "@/core/state/token";
import { onToast } from "@/design/toast";
import { bookmarkWatchers } from "./bookmarkWorkers";

const [add, remove] = bookmarkWatchers.map(({ worker }) => worker);
const token: UserToken = {
  type: "user",
  accessToken: "reader",
  refreshToken: "",
  expires: Date.now() + 1e6,
};
const urn = "urn:article:7";

test.each([
  ["saved", add, actionRequestAddBookmark(urn), "POST", ACTION_ADD_BOOKMARK],
  ["removed", remove, actionRequestRemoveBookmark(urn), "DELETE", ACTION_REMOVE_BOOKMARK],
])(
  "an article is %s only once the server agrees",
  async (_case, worker, action, method, change) => {
    const toasts: string[] = [];
    onToast((text) => toasts.push(text));
    const pipeline = makePipeline({ token }, { bookmark: bookmarkReducer });

    pipeline.answers.push(500);
    await pipeline.run(worker, action);
    expect(pipeline.put(change)).toEqual([]);
    expect(toasts).toHaveLength(1);

    await pipeline.run(worker, action);
    expect(pipeline.sent.at(-1)).toMatchObject({ method, body: JSON.stringify({ urn }) });
    expect(pipeline.put(change)).toHaveLength(1);
    expect(toasts).toHaveLength(2);
  },
);

test("the cached bookmark list reflects each change", async () => {
  const pipeline = makePipeline({ token }, { bookmark: bookmarkReducer });
  const other = { urn: "urn:article:8" };
  const pages = [{ bookmarks: [other] }, { bookmarks: [{ urn }] }];
  queryClient.setQueryData(BOOKMARKS, { pages, pageParams: [0, 1] });
  await pipeline.run(add, actionRequestAddBookmark(urn));
  expect(queryClient.getQueryData(BOOKMARKS)).toMatchObject({
    pages: [{ bookmarks: [{ urn }, other] }, { bookmarks: [] }],
  });
  await pipeline.run(remove, actionRequestRemoveBookmark(urn));
  expect(queryClient.getQueryData(BOOKMARKS)).toMatchObject({
    pages: [{ bookmarks: [{ urn, isRemoved: true }, other] }, { bookmarks: [] }],
  });
  expect(queryClient.getQueryState(BOOKMARKS)?.isInvalidated).toBe(true);
});
