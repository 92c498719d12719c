import { debounce, takeEvery, takeLatest } from "redux-saga/effects";
import type { Action } from "@/core/action";
import { call, type Steps, type Watcher } from "@/core/effects";

/** How long the reader must have stopped typing before a debounced worker runs. */
const QUIET = 300;

/** Starts every worker of the tables; from then on each waits for its action. */
export function* startWatchers(watchers: readonly Watcher[]): Steps {
  for (const { type, kind, worker } of watchers) {
    const run = surviving(type, worker);
    if (kind === "every") yield takeEvery(type, run);
    else if (kind === "latest") yield takeLatest(type, run);
    else yield debounce(QUIET, type, run);
  }
}

/** A failure ends its own run only: unhandled, it would take every other worker with it. */
function surviving(type: string, worker: Watcher["worker"]) {
  return function* (action: Action): Steps {
    try {
      yield* call(worker, action);
    } catch (error) {
      console.warn(`The worker of ${type} failed:`, error);
    }
  };
}
