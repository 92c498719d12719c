import {
  actionAddBookmark,
  actionRemoveBookmark,
  actionSetBookmarks,
  bookmarkReducer,
} from "@/content/state/bookmark";
import { keywordReducer, keywordRemove, keywordsAdd } from "./keywords";

test("a page of bookmarks adds what is new and removes nothing", () => {
  let state = bookmarkReducer(undefined, actionAddBookmark({ urn: "a" }));
  state = bookmarkReducer(state, actionSetBookmarks([{ urn: "b" }, { urn: "a" }, { urn: "b" }]));
  expect(state.bookmarks.map(({ urn }) => urn)).toEqual(["a", "b", "b"]);
  expect(bookmarkReducer(state, actionSetBookmarks([]))).toBe(state);
  expect(bookmarkReducer(state, actionRemoveBookmark("b")).bookmarks).toEqual([{ urn: "a" }]);
});

test("removing a keyword removes every copy that is spelt exactly so", () => {
  const followed = keywordReducer(
    [{ word: "Bank" }],
    keywordsAdd([{ word: "bank" }, { word: "Bank" }]),
  );
  expect(keywordReducer(followed, keywordRemove("Bank"))).toEqual([{ word: "bank" }]);
});
