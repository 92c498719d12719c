import "fake-indexeddb/auto";
import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { createRealmArticleList } from "@/content/database/createRealmItems";
import { persistRealmItem, persistRealmItemList } from "@/content/database/persistRealmItem";
import { RealmArticle } from "@/content/database/RealmArticle";
import { useArticle } from "@/content/database/useStoredItem";
import type { Article } from "@/content/model/article/Article";
import { ACTION_ARTICLE_FETCH } from "@/content/state/articleRequests";
import { databaseDriver } from "@/platform/storage/databaseDriver";
import { put } from "../effects";
import { queryClient } from "../http/queryClient";
import { isRefused, isUnanswered } from "../request/sendRequest";
import { makePipeline } from "../request/testPipeline";
import {
  actionAddRealmItem,
  actionAddRealmItemList,
  isRealmItemExpired,
  isRealmUpdated,
  type RealmItem,
  RealmType,
  realmReducer,
} from "../state/realm";
import { makeArticle } from "./databaseSuite";
import { realmCleanupWorker, realmClearWorker } from "./databaseWatchers";
import { RealmHandler } from "./RealmHandler";

const article = (number: number, more = {}) => makeArticle(number, more) as unknown as Article;
const marker = (key: string, expirationDate: number, dataHash = "hash"): RealmItem => ({
  key,
  expirationDate,
  dataHash,
  type: RealmType.ARTICLE,
});
const REQUEST = { method: "GET", url: "x", extra: { action: { type: "A" } } };

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation();
  await RealmHandler.getInstance().deleteAll();
});
afterEach(() => jest.restoreAllMocks());

test("a marker takes the newer hash and keeps the later expiry", () => {
  const first = realmReducer(undefined, actionAddRealmItem(marker("a", 200, "old")));
  const second = realmReducer(first, actionAddRealmItem(marker("a", 100, "new")));
  expect(second.article.a).toEqual(marker("a", 200, "new"));
  expect([isRealmItemExpired(marker("a", 5), 5), isRealmItemExpired(marker("a", 5), 6)]).toEqual([
    false,
    true,
  ]);
});

test.each([
  [undefined, marker("a", 0), true],
  [marker("a", 0), marker("a", 9), false],
  [marker("a", 0), marker("a", 0, "other"), true],
  [marker("a", 0), marker("a", 0, ""), false],
  [marker("a", 0), undefined, false],
  [undefined, undefined, false],
])("after the marker %j, %j means an update: %s", (old, current, isUpdated) => {
  expect(isRealmUpdated(old, current)).toBe(isUpdated);
});

test("an article in a list keeps the images of its earlier versions", async () => {
  const images = (...urns: string[]) => ({ embedded: { images: urns.map((urn) => ({ urn })) } });
  await RealmArticle.createList([article(1, images("B", "C"))]);
  await RealmArticle.createList([article(1, images("A", "B"))]);
  expect((await RealmArticle.load("urn:article:1"))?.embedded).toEqual(
    images("B", "C", "A").embedded,
  );
  await RealmArticle.createList([article(1)]);
  expect((await RealmArticle.load("urn:article:1"))?.embedded?.images).toHaveLength(3);
});

test("an article and a list that arrive together keep each other's embedded parts", async () => {
  const quotes = [{ urn: "urn:issue:1" }];
  await Promise.all([
    RealmArticle.create(article(1, { embedded: { issues: quotes } })),
    RealmArticle.createList([article(1, { embedded: { images: [{ urn: "A" }] } })]),
  ]);
  const stored = await RealmArticle.load("urn:article:1");
  expect(stored?.embedded).toEqual({ issues: quotes, images: [{ urn: "A" }] });
});

test("the data hash changes exactly with the content", async () => {
  const hash = async (more = {}) =>
    (await createRealmArticleList([article(1, { intro: "a", ...more })], 0))[0]?.dataHash;
  const first = await hash();
  expect(first).toMatch(/^[0-9a-f]{64}$/);
  await hash({ embedded: { images: [] } });
  const second = await hash();
  expect(await hash({ tags: ["not stored"] })).toBe(second);
  expect(await hash({ intro: "b" })).not.toBe(second);
});

test("an invalid article is skipped in a feed, and fails its own request", async () => {
  const pipeline = makePipeline();
  const unfit = article(2, { title: undefined });
  const persist = () =>
    persistRealmItemList([article(1), unfit, article(3)], RealmType.ARTICLE, 9, REQUEST);
  await pipeline.run(persist);
  expect(Object.keys(pipeline.store.getState().realm.article)).toEqual([
    "urn:article:1",
    "urn:article:3",
  ]);

  const report = jest.spyOn(globalThis, "reportError");
  const alone = pipeline.run(() => persistRealmItem(unfit, RealmType.ARTICLE, 9, REQUEST));
  const error = await alone.catch((caught) => caught);
  expect(error.message).toBe("Article.title is missing");
  expect(report.mock.calls).toEqual([[error]]);
  // A failed database write counts as neither an unanswered nor a refused request, so it shows no
  // offline message and is retried like any other failure.
  expect([isUnanswered(error), isRefused(error)]).toEqual([false, false]);
  expect(pipeline.put("ACTION_LOG_MESSAGE")).toEqual([
    {
      type: "ACTION_LOG_MESSAGE",
      payload: {
        type: "realm_error",
        message: { error: "Article.title is missing", extra: REQUEST.extra, response: REQUEST },
      },
    },
  ]);
});

test("a start removes expired items once newer ones have come, and none that a list shows", async () => {
  const pipeline = makePipeline();
  const articles = Array.from({ length: 1500 }, (_, number) => article(number));
  const markers = await createRealmArticleList(articles, 1);
  pipeline.store.dispatch(actionAddRealmItemList(markers, RealmType.ARTICLE));
  queryClient.setQueryData(["list"], { items: [{ urn: "urn:article:7" }] });
  const kept = () => Object.keys(pipeline.store.getState().realm.article);
  // Mocking `setTimeout` skips the cleanup's delay before it scans the whole database.
  const { setTimeout: wait } = globalThis;
  jest.spyOn(globalThis, "setTimeout").mockImplementation((done) => wait(done, 0));

  const cleanup = pipeline.run(realmCleanupWorker);
  await new Promise((resolve) => wait(resolve, 20));
  expect(kept()).toHaveLength(1500);

  const fresh = await createRealmArticleList([article(2000)], Date.now() + 60_000);
  await pipeline.run(() => put(actionAddRealmItemList(fresh, RealmType.ARTICLE)));
  await cleanup;
  expect(kept()).toHaveLength(501);
  expect(kept().slice(0, 2)).toEqual(["urn:article:7", "urn:article:1001"]);
  expect(await RealmArticle.load("urn:article:1000")).toBeUndefined();
  expect(await RealmArticle.load("urn:article:7")).toBeDefined();

  await pipeline.run(realmClearWorker);
  expect(await RealmArticle.load("urn:article:7")).toBeUndefined();
});

test("content leaves the memory also when the storage refuses to be emptied", async () => {
  const pipeline = makePipeline();
  await RealmArticle.create(article(1));
  jest.spyOn(databaseDriver, "clear").mockRejectedValue(new Error("refused"));
  await pipeline.run(realmClearWorker);
  expect(RealmHandler.getInstance().peek("Article", "urn:article:1")).toBeUndefined();
  expect(pipeline.put("ACTION_LOG_MESSAGE")).toHaveLength(1);
});

function Title({ urn, fetches }: { urn?: string; fetches?: boolean }) {
  return <p>{useArticle(urn, fetches)?.title ?? "nothing"}</p>;
}

/** Waits for pending database operations to finish. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

test("a screen follows its article and its URN, and never shows another one", async () => {
  const { store } = makePipeline();
  const dispatch = jest.spyOn(store, "dispatch");
  const draw = (urn?: string, fetches?: boolean) => (
    <Provider store={store}>
      <Title urn={urn} fetches={fetches} />
    </Provider>
  );
  const storeTitle = async (number: number, title: string) => {
    const markers = await createRealmArticleList([article(number, { title })], 9);
    act(() => void store.dispatch(actionAddRealmItemList(markers, RealmType.ARTICLE)));
    await settle();
  };

  const { rerender } = render(draw("urn:article:1", true));
  await settle();
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual([ACTION_ARTICLE_FETCH]);
  expect(screen.queryByText("nothing")).not.toBeNull();
  await storeTitle(1, "First");
  expect(screen.queryByText("First")).not.toBeNull();
  await storeTitle(1, "First, corrected");
  expect(screen.queryByText("First, corrected")).not.toBeNull();
  act(() => void store.dispatch({ type: "ACTION_REALM_CLEAR" } as never));
  await act(() => RealmHandler.getInstance().deleteAll());
  await settle();
  expect(screen.queryByText("First, corrected")).not.toBeNull();

  rerender(draw("urn:article:2"));
  await settle();
  expect(screen.queryByText("nothing")).not.toBeNull();
  await storeTitle(2, "Second");
  expect(screen.queryByText("Second")).not.toBeNull();
});
