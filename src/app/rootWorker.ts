import type { Steps } from "../core/effects";
import { sessionWatchers } from "../core/workers/sessionWatchers";
import { startWatchers } from "./startWatchers";

/** Starts every worker of the app. */
export function* rootWorker(): Steps {
  yield* startWatchers(sessionWatchers);
}
