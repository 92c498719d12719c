import { databaseWatchers } from "../core/database/databaseWatchers";
import type { Steps } from "../core/effects";
import { logWatchers } from "../core/log/logWatchers";
import { sessionWatchers } from "../core/workers/sessionWatchers";
import { startWatchers } from "./startWatchers";

/** Starts every worker of the app. */
export function* rootWorker(): Steps {
  yield* startWatchers([...sessionWatchers, ...databaseWatchers, ...logWatchers]);
}
