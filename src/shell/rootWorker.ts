import { trackingWatchers } from "@/analytics/workers/trackingWorkers";
import { contentWatchers } from "@/content/workers/contentWatchers";
import { databaseWatchers } from "@/core/database/databaseWatchers";
import type { Steps } from "@/core/effects";
import { logWatchers } from "@/core/log/logWatchers";
import { fundsWatchers } from "@/markets/workers/fundsWorker";
import { issueValuesWatchers } from "@/markets/workers/issueValuesWorkers";
import { marketNewsWatchers } from "@/markets/workers/marketNewsWorker";
import { searchWatchers } from "@/markets/workers/searchWorker";
import { watchlistWatchers } from "@/markets/workers/watchlistWorkers";
import { bookmarkWatchers } from "@/news/workers/bookmarkWorkers";
import { keywordWatchers } from "@/news/workers/keywordWorkers";
import { sessionWatchers } from "./session/sessionWatchers";
import { startWatchers } from "./startWatchers";

/**
 * Every redux-saga worker of the app. No two handle the same action, so their order is irrelevant.
 */
const watchers = [
  ...sessionWatchers,
  ...databaseWatchers,
  ...contentWatchers,
  ...issueValuesWatchers,
  ...searchWatchers,
  ...bookmarkWatchers,
  ...keywordWatchers,
  ...logWatchers,
  ...trackingWatchers,
  ...marketNewsWatchers,
  ...watchlistWatchers,
  ...fundsWatchers,
];

export function* rootWorker(): Steps {
  yield* startWatchers(watchers);
}
