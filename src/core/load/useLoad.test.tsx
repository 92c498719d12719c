import { NavigationContext } from "@react-navigation/native";
import {
  focusManager,
  onlineManager,
  QueryClient,
  useInfiniteQuery,
  useQuery,
} from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { RequestError } from "../request/sendRequest";
import { useLoad, useQueryLoad } from "./useLoad";

const PAUSE = 30_000;
const ANSWER_TIME = 100;
const failWith = (status: number) => new RequestError("", { status, headers: {}, data: undefined });
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

let error: Error | undefined;
let client: QueryClient;
let sentAt: number[];
const queryFn = jest.fn(async () => {
  sentAt.push(Date.now());
  await new Promise((resolve) => setTimeout(resolve, ANSWER_TIME));
  if (error) throw error;
  return "news";
});

/** Returns the seconds between the requests so far. */
const pauses = () =>
  sentAt.slice(1).map((time, index) => Math.floor((time - sentAt[index]) / 1000));

let isFocused = true;
let onFocus: (() => void) | undefined;
const navigation = {
  isFocused: () => isFocused,
  addListener: (_event: string, listener: () => void) => {
    onFocus = listener;
    return () => (onFocus = undefined);
  },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as never}>{children}</NavigationContext>
);

beforeEach(() => {
  jest.useFakeTimers();
  queryFn.mockClear();
  sentAt = [];
  client = new QueryClient({
    defaultOptions: {
      queries: { retry: false, refetchOnWindowFocus: false, refetchOnReconnect: false },
    },
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Renders a list whose first request fails, and records every state that it shows after that. */
async function renderFailed(failure: Error) {
  error = failure;
  const shown = new Set<string>();
  const hook = renderHook(
    (key: string) => {
      const load = useQueryLoad(useQuery({ queryKey: [key], queryFn }, client));
      shown.add(load.state);
      return load;
    },
    { wrapper, initialProps: "list" },
  );
  await pass(1000);
  shown.clear();
  return { ...hook, shown };
}

test("an error message stays during automatic retries, until the content arrives", async () => {
  const { shown } = await renderFailed(failWith(503));
  await pass(PAUSE);
  await pass(1000);
  expect(queryFn).toHaveBeenCalledTimes(2);
  error = undefined;
  await pass(2 * PAUSE);
  await pass(1000);
  expect([...shown]).toEqual(["failed", "ready"]);
});

test.each([
  ["all of each pause", 0, [30, 60, 120, 240, 300, 300]],
  ["half of it", 1, [15, 30, 60, 120, 150, 150]],
])(
  "a service that is down is asked ever more rarely, after %s",
  async (_name, chance, expected) => {
    jest.spyOn(Math, "random").mockReturnValue(chance);
    await renderFailed(failWith(503));
    await pass(20 * 60_000);
    expect(pauses().slice(0, expected.length)).toEqual(expected);
  },
);

test("a lost connection is tried again soon, even after many failures of the service", async () => {
  jest.spyOn(Math, "random").mockReturnValue(0);
  await renderFailed(failWith(503));
  await pass(8 * 60_000);
  error = new RequestError("No answer");
  await pass(6 * 60_000);
  expect(pauses().slice(0, 7)).toEqual([30, 60, 120, 240, 300, 30, 30]);
});

test.each<[string, (hook: Awaited<ReturnType<typeof renderFailed>>) => unknown]>([
  ["the reader's retry", ({ result }) => result.current.retry()],
  ["another query", ({ rerender }) => rerender("other list")],
  ["the return to the screen", () => onFocus?.()],
  [
    "the return to the app",
    () => {
      focusManager.setFocused(false);
      focusManager.setFocused(true);
    },
  ],
])("%s asks at once, and the pauses start anew", async (_name, ask) => {
  const hook = await renderFailed(failWith(503));
  await pass(20 * 60_000);
  queryFn.mockClear();
  act(() => void ask(hook));
  await pass(ANSWER_TIME);
  expect(queryFn).toHaveBeenCalledTimes(1);
  await pass(PAUSE + 1000);
  expect(queryFn).toHaveBeenCalledTimes(2);
});

test("the reader's retry also repeats what else on the page has failed", async () => {
  const requests = [jest.fn(), jest.fn(), jest.fn()];
  const { result } = renderHook(() => [
    useLoad("failed", false, requests[0]),
    useLoad("refused", true, requests[1]),
    useLoad("answered", true, requests[2]),
  ]);
  act(() => {
    result.current[0].retry();
    result.current[2].retry();
  });
  expect(requests.map((request) => request.mock.calls.length)).toEqual([1, 1, 1]);
});

test("a new search starts the pauses anew, even if it shares its status with the last one", async () => {
  const request = jest.fn();
  const { rerender } = renderHook(
    ([outcome, search]: ["running" | "failed", string]) => useLoad(outcome, false, request, search),
    { initialProps: ["running", "haven"] },
  );
  for (let failures = 0; failures < 5; failures += 1) {
    rerender(["failed", "haven"]);
    rerender(["running", "haven"]);
  }
  rerender(["failed", "haven"]);
  await pass(PAUSE);
  expect(request).not.toHaveBeenCalled();
  rerender(["failed", "bos"]);
  rerender(["running", "bos"]);
  rerender(["failed", "bos"]);
  await pass(PAUSE);
  expect(request).toHaveBeenCalledTimes(1);
});

test("the reader's own retry and another query show the loader", async () => {
  const { result, rerender } = await renderFailed(failWith(503));
  act(() => void result.current.retry());
  await pass(1);
  expect(result.current.state).toBe("loading");
  await pass(1000);
  expect(result.current.state).toBe("failed");
  rerender("other list");
  expect(result.current.state).toBe("loading");
});

test.each([
  ["the app", (is: boolean) => focusManager.setFocused(is)],
  ["the network", (is: boolean) => onlineManager.setOnline(is)],
  [
    "the screen",
    (is: boolean) => {
      isFocused = is;
      if (is) onFocus?.();
    },
  ],
])("nothing is requested while %s is away, and at once when it is back", async (_name, set) => {
  await renderFailed(failWith(503));
  act(() => set(false));
  await pass(2 * PAUSE);
  expect(queryFn).toHaveBeenCalledTimes(1);
  act(() => set(true));
  expect(queryFn).toHaveBeenCalledTimes(2);
});

test("a request that fails after the network's return is repeated once, and at once", async () => {
  const loseNetwork = async () => {
    await pass(ANSWER_TIME / 2);
    act(() => onlineManager.setOnline(false));
    act(() => onlineManager.setOnline(true));
    await pass(ANSWER_TIME);
  };
  error = failWith(503);
  const { result } = renderHook(() =>
    useQueryLoad(useQuery({ queryKey: ["list"], queryFn }, client)),
  );
  await loseNetwork();
  expect(queryFn).toHaveBeenCalledTimes(2);
  await pass(PAUSE / 2);
  expect(queryFn).toHaveBeenCalledTimes(2);
  act(() => void result.current.retry());
  await loseNetwork();
  expect(queryFn).toHaveBeenCalledTimes(4);
  await pass(PAUSE / 2);
  expect(queryFn).toHaveBeenCalledTimes(4);
});

test("a refusal is repeated only when the reader comes back", async () => {
  await renderFailed(failWith(403));
  await pass(3 * PAUSE);
  expect(queryFn).toHaveBeenCalledTimes(1);
  act(() => onFocus?.());
  expect(queryFn).toHaveBeenCalledTimes(2);
});

test.each([
  [401, "the login service may be back by then"],
  [429, "the server may be less busy by then"],
])("the status %s is followed by a retry, as %s", async (status) => {
  await renderFailed(failWith(status));
  await pass(PAUSE + 1000);
  expect(queryFn).toHaveBeenCalledTimes(2);
});

test("held pages stay readable, and the page that failed follows by itself", async () => {
  error = undefined;
  const { result } = renderHook(() => {
    const options = {
      queryKey: ["pages"],
      queryFn,
      initialPageParam: 0,
      getNextPageParam: () => 1,
    };
    const query = useInfiniteQuery(options, client);
    return { query, load: useQueryLoad(query) };
  });
  await pass(1000);
  error = new RequestError("No answer");
  act(() => void result.current.query.fetchNextPage());
  await pass(1000);
  expect(result.current.load).toMatchObject({ state: "ready", failure: "noAnswer" });
  error = undefined;
  await pass(PAUSE + 1000);
  expect(result.current.query.data?.pages).toEqual(["news", "news"]);
  expect(result.current.load.failure).toBeUndefined();
});
