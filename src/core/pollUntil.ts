import { delay, race, type Steps, take } from "./effects";

/** The stop actions that running pollers wait for: each by one poller at most. */
const awaited = new Set<string>();

/** Repeats the steps, with so many seconds between two runs, until the stop action comes. */
export function* pollUntil(stopType: string, run: () => Steps, seconds: number): Steps {
  if (awaited.has(stopType)) return;
  awaited.add(stopType);
  try {
    yield* race({ stopped: take(stopType), polling: repeat(run, seconds) });
  } finally {
    awaited.delete(stopType);
  }
}

function* repeat(run: () => Steps, seconds: number): Steps {
  for (;;) {
    yield* run();
    yield* delay(seconds * 1000);
  }
}
