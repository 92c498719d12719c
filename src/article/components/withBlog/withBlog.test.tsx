import "fake-indexeddb/auto";
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { RealmBlog } from "@/content/database/RealmBlog";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { ACTION_FETCH_BLOG_ARTICLE } from "@/content/state/blogRequests";
import { REALM_INITIAL_STATE } from "@/core/state/realm";
import { withBlog } from "./withBlog";

const BLOG = {
  urn: "urn:blog:1",
  title: "Markets today",
  timestamp: "2026-01-02",
  createdOn: "2026-01-02",
  mainImage: { urn: "urn:image:1" },
} as BlogArticle;

const Blog = withBlog(({ blog, onRefresh }) => (
  <button type="button" onClick={onRefresh}>
    {blog?.title ?? "nothing"}
  </button>
));

test.each([
  [{ urn: "urn:blog:1", fetch: true }, "Markets today", 2],
  [{ urn: "urn:blog:1" }, "Markets today", 0],
  [{ fetch: true }, "nothing", 0],
])("with %j a blog shows %s and is fetched %i times", async (props, title, count) => {
  await RealmBlog.create(BLOG);
  const store = legacy_createStore(() => ({ realm: REALM_INITIAL_STATE }));
  const dispatch = jest.spyOn(store, "dispatch");
  render(
    <Provider store={store}>
      <Blog {...props} />
    </Provider>,
  );
  fireEvent.click(await screen.findByText(title));
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual(
    Array(count).fill(ACTION_FETCH_BLOG_ARTICLE),
  );
});
