import { actionResetApp } from "@/core/state/cache";
import {
  actionAddBookmark,
  actionRemoveBookmark,
  actionSetBookmarks,
  bookmarkReducer,
} from "./bookmark";

test("a page of bookmarks adds what is new and removes nothing", () => {
  let state = bookmarkReducer(undefined, actionAddBookmark({ urn: "a" }));
  state = bookmarkReducer(state, actionSetBookmarks([{ urn: "b" }, { urn: "a" }, { urn: "b" }]));
  expect(state.items.map(({ urn }) => urn)).toEqual(["a", "b", "b"]);
  expect(bookmarkReducer(state, actionSetBookmarks([]))).toEqual(state);
  expect(bookmarkReducer(state, actionRemoveBookmark("b")).items).toEqual([{ urn: "a" }]);
});

test("bookmarks that a logout removes are not hidden from the next reader", () => {
  const page = actionSetBookmarks([{ urn: "a" }]);
  const logout = [actionRemoveBookmark("a"), actionResetApp()];
  expect([page, ...logout].reduce(bookmarkReducer, undefined)?.items).toEqual([]);
  expect([page, ...logout, page].reduce(bookmarkReducer, undefined)?.items).toEqual([{ urn: "a" }]);
});
