import {
  actionAddBookmark,
  actionRemoveBookmark,
  actionSetBookmarks,
  bookmarkReducer,
} from "./bookmark";

test("a page of bookmarks adds what is new and removes nothing", () => {
  let state = bookmarkReducer(undefined, actionAddBookmark({ urn: "a" }));
  state = bookmarkReducer(state, actionSetBookmarks([{ urn: "b" }, { urn: "a" }, { urn: "b" }]));
  expect(state.bookmarks.map(({ urn }) => urn)).toEqual(["a", "b", "b"]);
  expect(bookmarkReducer(state, actionSetBookmarks([]))).toBe(state);
  expect(bookmarkReducer(state, actionRemoveBookmark("b")).bookmarks).toEqual([{ urn: "a" }]);
});
