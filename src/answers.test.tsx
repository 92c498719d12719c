import "fake-indexeddb/auto";
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { setImmediate } from "node:timers";
import { QueryClient, QueryClientProvider, type UseQueryResult } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { AxiosProvider } from "@/core/http/AxiosContext";
import * as mireloFeeds from "@/magazine/queries/mireloFeeds";
import { useMireloSearch } from "@/magazine/queries/useMireloSearch";
import { useIssueValues } from "@/markets/queries/useIssueValues";
import { useMarketConfig } from "@/markets/queries/useMarketConfig";
import { useMarketFeed } from "@/markets/queries/useMarketFeed";
import { useMarketNews } from "@/markets/queries/useMarketNews";
import { useMostSearchedIssues } from "@/markets/queries/useMostSearchedIssues";
import { useStockMarketIssueQuery } from "@/markets/queries/useStockMarketIssueQuery";
import * as episodes from "@/media/queries/episodes";
import { usePlaylistQuery, usePlaylists } from "@/media/queries/playlists";
import { useVideo } from "@/media/queries/video";
import { useBookmarks } from "@/news/queries/bookmarks";
import { useCustomNewsSection } from "@/news/queries/customNewsSection";
import { useHomepageFeed } from "@/news/queries/homepageFeed";
import { usePersonalizedNews } from "@/news/queries/personalizedNews";
import { useRecommendedNews } from "@/news/queries/recommendedNews";
import { IssueSearchType } from "@/portfolio/model/IssueSearchType";
import { usePortfolioIssueSearch } from "@/portfolio/queries/usePortfolioIssueSearch";
import { usePortfolioItemsQuery } from "@/portfolio/queries/usePortfolioItemsQuery";
import { usePortfolioQuery } from "@/portfolio/queries/usePortfolioQuery";
import { useTransactionHistoryQuery } from "@/portfolio/queries/useTransactionHistoryQuery";
import * as printEdition from "@/printEdition/queries/printEdition";
import { useIssueSearch } from "@/search/queries/useIssueSearch";
import { useMostSearchedWordsQuery } from "@/search/queries/useMostSearchedWordsQuery";
import { useSearchArticles } from "@/search/queries/useSearchArticles";
import { rootReducer } from "@/shell/rootReducer";
import { useAdmantx } from "@/teasers/queries/useAdmantx";
import { usePaywallQuery } from "@/teasers/queries/usePaywallQuery";
import { createServices } from "../services/server";
import { issueToken } from "../services/tokens";

type Query = () => Pick<UseQueryResult<unknown>, "data" | "isError" | "isSuccess">;
type Traits = {
  /** The response is a single record and not a list. */
  isRecord?: boolean;
  /** One unusable item fails the whole list. */
  isStrict?: boolean;
};

/**
 * Every query hook of the app. Each is sent the responses below, so that no screen has to check
 * what it receives.
 */
const QUERIES: Record<string, [Query, Traits?]> = {
  useMireloOverview: [mireloFeeds.useMireloOverview],
  useMireloCategory: [() => mireloFeeds.useMireloCategory("urn:taxonomy-topic:163")],
  useMireloGuide: [mireloFeeds.useMireloGuide],
  useMireloSearch: [() => useMireloSearch("a")],
  useIssueSearch: [() => useIssueSearch("a")],
  useIssueValues: [() => useIssueValues("test", "urn:issue:102,urn:issue:106", true)],
  useMarketConfig: [useMarketConfig],
  useMarketFeed: [useMarketFeed, { isStrict: true }],
  useMarketNews: [useMarketNews],
  useMostSearchedIssues: [useMostSearchedIssues],
  useMostSearchedWordsQuery: [useMostSearchedWordsQuery],
  useSearchArticles: [() => useSearchArticles("a")],
  useStockMarketIssueQuery: [
    () => useStockMarketIssueQuery("urn:issue:102", true),
    { isRecord: true },
  ],
  useRecentEpisodes: [episodes.useRecentEpisodes],
  usePlaylistClips: [() => episodes.usePlaylistClips("ochtend")],
  useMorningPodcast: [episodes.useMorningPodcast, { isRecord: true }],
  useEpisode: [() => episodes.useEpisode("471"), { isRecord: true }],
  usePlaylists: [usePlaylists],
  usePlaylistQuery: [() => usePlaylistQuery("ochtend"), { isRecord: true }],
  useVideo: [() => useVideo("815"), { isRecord: true }],
  useBookmarks: [useBookmarks],
  useCustomNewsSection: [() => useCustomNewsSection("markten")],
  useHomepageFeed: [useHomepageFeed],
  usePersonalizedNews: [usePersonalizedNews],
  useRecommendedNews: [useRecommendedNews],
  usePortfolioIssueSearch: [() => usePortfolioIssueSearch("a", IssueSearchType.SHARE)],
  usePortfolioItemsQuery: [usePortfolioItemsQuery],
  usePortfolioQuery: [() => usePortfolioQuery("urn:portfolio:1")],
  useTransactionHistoryQuery: [
    () => useTransactionHistoryQuery("urn:portfolio:1", "urn:issue:102"),
  ],
  useEditionToken: [printEdition.useEditionToken, { isRecord: true }],
  useContentPackages: [() => printEdition.useContentPackages("national")],
  useSupplementPublications: [() => printEdition.useSupplementPublications("national")],
  // An article's ad categories are joined into one text, which may be empty.
  useAdmantx: [() => useAdmantx("https://a.test/"), { isRecord: true }],
  usePaywallQuery: [usePaywallQuery, { isRecord: true }],
};

/** Hooks that combine or extend the queries above. */
const DERIVED = ["useAllBookmarks", "usePublications"];

let services: Awaited<ReturnType<typeof createServices>>;
const TOKEN = issueToken({ kind: "reader", readerId: 1001 }, 3600);
const asked = { authorization: `Bearer ${TOKEN}`, "content-type": "application/json" };
beforeAll(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  // The services' prices, live posts and dates change with time, and responses are compared here.
  jest.spyOn(Date, "now").mockReturnValue(Date.now());
  // The local services need it to read the body of a request, and jsdom has none.
  Object.assign(globalThis, { setImmediate });
  services = await createServices({ brand: "vanta" });
  const payload = { urn: "urn:article:12001" };
  await services.inject({
    method: "POST",
    url: "/api/user/current/bookmark",
    headers: asked,
    payload,
  });
});
afterAll(() => services.close());

/** The status and the URL of the latest response, which tell why a query failed. */
let answered = "";

/** Fetches a query from the local services, after `change` has rewritten their responses. */
async function fetchQuery(useQuery: Query, change = (text: string) => text) {
  globalThis.fetch = (async (address: string, { headers }: RequestInit) => {
    const url = address.replace("http://localhost", "");
    const { statusCode, payload } = await services.inject({ url, headers: headers as never });
    answered = `${statusCode} ${url}`;
    return { status: statusCode, headers: new Map(), text: async () => change(payload) };
  }) as unknown as typeof fetch;
  const token = { type: "user", accessToken: TOKEN, expires: Date.now() + 3_600_000 };
  const userDetail = { urn: "urn:user:1001", email: "", preflight: false };
  const store = legacy_createStore(rootReducer, {
    token: { token },
    user: { ...rootReducer(undefined, { type: "" }).user, userDetail },
  } as never);
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, retryDelay: 1 } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={client}>
        <AxiosProvider>{children}</AxiosProvider>
      </QueryClientProvider>
    </Provider>
  );
  const { result, unmount } = renderHook(useQuery, { wrapper });
  await waitFor(() => expect(result.current.isError || result.current.isSuccess).toBe(true), {
    timeout: 60_000,
  });
  const { isError, data } = result.current;
  unmount();
  client.clear();
  return isError ? "fails" : withoutPlaces(data);
}

/** Leaves out each item's place in its list. */
const withoutPlaces = (data: unknown) =>
  JSON.parse(
    JSON.stringify(data, (name, value) =>
      ["position", "index"].includes(name) ? undefined : value,
    ),
  );

/** Changes the lists of a response. */
const changeList = (change: (list: unknown[]) => unknown[]) => (text: string) => {
  const answer = JSON.parse(text);
  if (Array.isArray(answer)) return JSON.stringify(change(answer));
  for (const name of Object.keys(answer)) {
    if (Array.isArray(answer[name])) answer[name] = change(answer[name]);
  }
  return JSON.stringify(answer);
};

test.each(Object.entries(QUERIES))("%s", async (_name, [query, traits = {}]) => {
  const whole = await fetchQuery(query);
  if (whole === "fails") throw new Error(`The response can't be used: ${answered}`);
  expect(JSON.stringify(whole)).toMatch(/\w/);
  const results = {
    aWebPage: await fetchQuery(query, () => "<html>Welcome to our hotel</html>"),
    anError: await fetchQuery(query, () => '{"error":"busy"}'),
    ...(!traits.isRecord && {
      aNullAmongItems: await fetchQuery(
        query,
        changeList((list) => [null, ...list]),
      ),
      everyItemTwice: await fetchQuery(
        query,
        changeList((list) => [...list, ...list]),
      ),
      nothingUsable: await fetchQuery(
        query,
        changeList((list) => list.map(() => null)),
      ),
    }),
  };
  expect(results).toEqual({
    aWebPage: "fails",
    anError: "fails",
    ...(!traits.isRecord && {
      aNullAmongItems: traits.isStrict ? "fails" : whole,
      everyItemTwice: whole,
      nothingUsable: "fails",
    }),
  });
});

test("every query of the app is in this table, and no area sends requests of its own", () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: "utf8" })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .map((file) => ({ file, text: readFileSync(join(__dirname, file), "utf8") }));
  const sending = files.filter(
    ({ file, text }) => !file.startsWith("platform/") && /\bfetchWithoutCookies\(/.test(text),
  );
  expect(sending.map(({ file }) => file)).toEqual(["core/request/sendRequest.ts"]);
  const querying = files.filter(({ text }) => /\buse(Infinite)?Quer(y|ies)\(/.test(text));
  expect(querying.map(({ file }) => file).filter((file) => !file.includes("/queries/"))).toEqual(
    [],
  );
  const hooks = querying.flatMap(({ text }) =>
    [...text.matchAll(/^export (?:function|const) (use\w+)/gm)].map(([, name]) => name),
  );
  expect(hooks.filter((hook) => !DERIVED.includes(hook)).sort()).toEqual(
    Object.keys(QUERIES).sort(),
  );
});
