import { runSaga, stdChannel } from "redux-saga";
import { delay, type Steps, type Watcher } from "@/core/effects";
import { startWatchers } from "./startWatchers";

const seen: unknown[] = [];
const after = (milliseconds: number) =>
  function* (action: { payload: unknown }): Steps {
    yield* delay(milliseconds);
    seen.push(action.payload);
  };

const watchers: Watcher[] = [
  {
    type: "FAIL",
    kind: "every",
    // biome-ignore lint/correctness/useYield: this test worker only throws.
    worker: function* (): Steps {
      throw new Error("broken");
    },
  },
  { type: "EVERY", kind: "every", worker: after(100) },
  { type: "LATEST", kind: "latest", worker: after(100) },
  { type: "QUIET", kind: "debounce", worker: after(0) },
];

let send: (type: string, payload?: unknown) => void;
beforeEach(() => {
  jest.useFakeTimers();
  seen.length = 0;
  const channel = stdChannel();
  send = (type, payload) => channel.put({ type, payload } as never);
  runSaga({ channel, dispatch: () => undefined }, () => startWatchers(watchers));
});
afterEach(() => jest.useRealTimers());

test.each([
  ["EVERY", [1, 2]],
  ["LATEST", [2]],
])("%s runs as its kind says", async (type, expected) => {
  send(type, 1);
  send(type, 2);
  await jest.advanceTimersByTimeAsync(200);
  expect(seen).toEqual(expected);
});

test("a debounced worker runs once, 300 ms after the last action", async () => {
  for (const count of [1, 2, 3, 4, 5]) {
    send("QUIET", count);
    await jest.advanceTimersByTimeAsync(count < 5 ? 100 : 299);
  }
  expect(seen).toEqual([]);
  await jest.advanceTimersByTimeAsync(2);
  expect(seen).toEqual([5]);
});

test("a failing worker leaves itself and all others listening", async () => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  send("FAIL");
  send("FAIL");
  send("EVERY", "alive");
  await jest.advanceTimersByTimeAsync(200);
  expect(warn).toHaveBeenCalledTimes(2);
  expect(seen).toEqual(["alive"]);
  warn.mockRestore();
});
