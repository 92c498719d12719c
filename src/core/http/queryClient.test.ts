import "fake-indexeddb/auto";
import { MutationObserver, onlineManager, QueryObserver } from "@tanstack/react-query";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import * as sendRequest from "../request/sendRequest";

const KEY = "REACT_QUERY_OFFLINE_CACHE";
const DAY = 24 * 60 * 60 * 1000;
const NOW = 1_800_000_000_000;

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW, doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  await keyValueStore.remove(KEY);
});
afterEach(() => {
  onlineManager.setOnline(true);
  jest.useRealTimers();
});

const isLoginStored = jest.fn();
beforeEach(() => isLoginStored.mockResolvedValue(true));

/** Simulates an app start, with a new query cache over the same storage. */
async function startRun() {
  let run!: typeof import("./queryClient");
  jest.isolateModules(() => {
    jest.doMock("@/platform/storage/keyValueStore", () => ({ keyValueStore }));
    jest.doMock("@/platform/vendors/identityProvider", () => ({
      auth0: { isLoginStored },
    }));
    jest.doMock("../request/sendRequest", () => sendRequest);
    run = require("./queryClient");
  });
  await run.restoreQueries();
  return Object.assign(run.queryClient, { forget: run.forgetQueries, flush: run.flushQueries });
}

/** Returns what each stored list holds, by the list's name. */
async function readStored(): Promise<Record<string, string>> {
  const { lists } = JSON.parse((await keyValueStore.get(KEY)) ?? "");
  return Object.fromEntries(
    lists.map(({ queryKey, state }: { queryKey: string[]; state: { data: string } }) => [
      queryKey[0],
      state.data,
    ]),
  );
}

/** Stores a query cache as a previous app run would, modified by `change`. */
async function leave(change: (stored: { version: string; lists: never[] }) => unknown) {
  const client = await startRun();
  for (const name of ["one", "two"]) client.setQueryData([name], name);
  await jest.advanceTimersByTimeAsync(1000);
  const stored = JSON.parse((await keyValueStore.get(KEY)) ?? "");
  await keyValueStore.set(KEY, JSON.stringify({ ...stored, ...(change(stored) as object) }));
  client.clear();
}

test("a list whose screen is not opened stays, in memory and on disk", async () => {
  await leave(() => ({}));
  const client = await startRun();
  client.setQueryData(["three"], "three");
  await jest.advanceTimersByTimeAsync(10 * 60 * 1000);
  client.setQueryData(["three"], "four");
  await jest.advanceTimersByTimeAsync(1000);
  const next = await startRun();
  expect(["one", "two", "three"].map((name) => next.getQueryData([name]))).toEqual([
    "one",
    "two",
    "four",
  ]);
});

test("a tab whose reader has logged out elsewhere stores nothing more", async () => {
  await leave(() => ({}));
  const client = await startRun();
  await keyValueStore.remove(KEY);
  isLoginStored.mockResolvedValue(false);
  client.setQueryData(["three"], "three");
  await jest.advanceTimersByTimeAsync(1000);
  expect(await keyValueStore.get(KEY)).toBeUndefined();
});

test("two tabs keep each other's lists, and the newer of two wins", async () => {
  await leave(() => ({}));
  const [first, second] = [await startRun(), await startRun()];
  first.setQueryData(["one"], "one, of the first tab");
  first.setQueryData(["three"], "three");
  first.removeQueries({ queryKey: ["two"] });
  await jest.advanceTimersByTimeAsync(1000);
  second.setQueryData(["four"], "four");
  second.removeQueries({ queryKey: ["two"] });
  await jest.advanceTimersByTimeAsync(1000);
  const expected = { one: "one, of the first tab", three: "three", four: "four" };
  expect(await readStored()).toEqual(expected);

  first.setQueryData(["three"], "three, again");
  await jest.advanceTimersByTimeAsync(1000);
  expect(await readStored()).toEqual({ ...expected, three: "three, again" });
});

test("lists that one tab has cleared are not stored again by another", async () => {
  await leave(() => ({}));
  const [first, second] = [await startRun(), await startRun()];
  await jest.advanceTimersByTimeAsync(1);
  await first.forget();
  second.setQueryData(["three"], "three");
  await jest.advanceTimersByTimeAsync(1000);
  expect(await readStored()).toEqual({ three: "three" });
});

test("lists of the last second are stored when the app is left", async () => {
  const client = await startRun();
  client.setQueryData(["one"], "one");
  await client.flush();
  expect(await readStored()).toEqual({ one: "one" });
});

type List = { state: { dataUpdatedAt: number } };
const updated = (list: List, dataUpdatedAt: number) => ({
  ...list,
  state: { ...list.state, dataUpdatedAt },
});

test.each([
  ["of another version", () => ({ version: "1.0.0" }), undefined, undefined],
  [
    "of which one is damaged",
    ({ lists }: { lists: List[] }) => ({ lists: [null, lists[1]] }),
    undefined,
    "two",
  ],
  [
    "of which one is old",
    ({ lists: [one, two] }: { lists: List[] }) => ({ lists: [updated(one, NOW - 8 * DAY), two] }),
    undefined,
    "two",
  ],
])("lists %s do not affect the others", async (_case, change, one, two) => {
  jest.spyOn(console, "warn").mockImplementation();
  await leave(change as never);
  const client = await startRun();
  expect([client.getQueryData(["one"]), client.getQueryData(["two"])]).toEqual([one, two]);
});

test.each([
  [29, "one"],
  [31, undefined],
])("a list with a lifetime of 30 days, after an update and %i days, is %s", async (days, one) => {
  const meta = { lifetime: 30 * DAY };
  await leave(({ lists: [first, second] }) => ({
    version: "1.0.0",
    lists: [{ ...updated(first, NOW - days * DAY), meta }, second],
  }));
  const client = await startRun();
  expect([client.getQueryData(["one"]), client.getQueryData(["two"])]).toEqual([one, undefined]);
});

test("a list from a clock that was ahead is asked for anew", async () => {
  await leave(({ lists }) => ({ lists: lists.map((list) => updated(list, NOW + DAY)) }));
  const client = await startRun();
  await jest.advanceTimersByTimeAsync(1);
  expect(
    client
      .getQueryCache()
      .find({ queryKey: ["one"] })
      ?.isStaleByTime(),
  ).toBe(true);
});

test("a change made offline fails at once and is never sent later", async () => {
  const client = await startRun();
  const send = jest.fn().mockRejectedValue(new Error("No answer"));
  onlineManager.setOnline(false);
  const change = new MutationObserver(client, { mutationFn: send });
  await expect(change.mutate(undefined)).rejects.toThrow("No answer");
  await jest.advanceTimersByTimeAsync(1000);
  expect((await keyValueStore.get(KEY)) ?? "").not.toContain("mutation");

  onlineManager.setOnline(true);
  await client.resumePausedMutations();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(send).toHaveBeenCalledTimes(1);
});

test.each([
  [404, 1],
  [503, 4],
])("a list that the server answers with %s is asked for %s times", async (status, times) => {
  const client = await startRun();
  const ask = jest
    .fn()
    .mockRejectedValue(new sendRequest.RequestError("No", { status, headers: {}, data: "" }));
  client.fetchQuery({ queryKey: ["unknown"], queryFn: ask }).catch(() => undefined);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(times);
});

test("a storage that takes no new text still loses a former reader's lists", async () => {
  await leave(() => ({}));
  const client = await startRun();
  jest.spyOn(keyValueStore, "set").mockRejectedValueOnce(new Error("full"));
  await client.forget();
  expect(await keyValueStore.get(KEY)).toBeUndefined();
});

test("a former reader's list goes with the next write when the storage missed the logout", async () => {
  await leave(() => ({}));
  const text = (await keyValueStore.get(KEY)) ?? "";
  await jest.advanceTimersByTimeAsync(1000);
  await keyValueStore.set(KEY, text);
  const client = await startRun();
  // The list is on a mounted screen, so the logout resets it and does not remove it.
  const queryFn = () => new Promise(() => {});
  const leaveScreen = new QueryObserver(client, { queryKey: ["one"], queryFn }).subscribe(() => {});
  jest.spyOn(keyValueStore, "set").mockRejectedValueOnce(new Error("full"));
  jest.spyOn(keyValueStore, "remove").mockRejectedValueOnce(new Error("full"));
  await client.forget();
  client.setQueryData(["three"], "three");
  await jest.advanceTimersByTimeAsync(1000);
  expect(await readStored()).toEqual({ three: "three" });
  leaveScreen();
});
