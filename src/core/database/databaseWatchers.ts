import { onlineManager } from "@tanstack/react-query";
import { call, delay, put, type Steps, select, take, type Watcher } from "../effects";
import { getListedTexts } from "../http/queryClient";
import { actionLogMessage, LogMessageType } from "../log/logMessage";
import { RealmLog } from "../log/RealmLog";
import {
  ACTION_ADD_REALM_ITEM,
  ACTION_ADD_REALM_ITEM_LIST,
  ACTION_REALM_CLEANUP,
  ACTION_REALM_CLEAR,
  actionRemoveRealmItemList,
  RealmType,
  selectExpiredRealmItems,
} from "../state/realm";
import { RealmHandler } from "./RealmHandler";

/**
 * The most expired items that one database cleanup removes; the rest wait for the next app start.
 */
const LARGEST_CLEANUP = 1000;
/** The delay in milliseconds before the full database scan, so that the app can start first. */
const CALM = 30_000;

const storedTypes = [
  [RealmType.ARTICLE, "Article"],
  [RealmType.BLOG, "Blog"],
  [RealmType.NEWSPAPER, "Newspaper"],
] as const;

/**
 * Removes expired content from the database, except content that a cached list refers to. The
 * cleanup waits until newer content has been stored, so that an offline reader keeps something to
 * read.
 */
export function* realmCleanupWorker(): Steps {
  yield* take([ACTION_ADD_REALM_ITEM, ACTION_ADD_REALM_ITEM_LIST]);
  if (!onlineManager.isOnline()) return;
  const database = RealmHandler.getInstance();
  const listed = getListedTexts();
  let left = LARGEST_CLEANUP;
  for (const [type, storedType] of storedTypes) {
    // Expiry is checked right before removal, because an item may just have been written again.
    const expired = (yield* select(selectExpiredRealmItems)).filter(
      (item) => item.type === type && !listed.has(item.key),
    );
    const keys = expired.slice(0, left).map(({ key }) => key);
    left -= keys.length;
    yield* put(actionRemoveRealmItemList(keys, type));
    yield* call(() => database.deleteList(storedType, keys));
  }
  if (left === LARGEST_CLEANUP) return;
  yield* delay(CALM);
  yield* call(() => database.sweep());
}

export function* realmClearWorker(): Steps {
  try {
    RealmLog.forget();
    yield* call(() => RealmHandler.getInstance().deleteAll());
  } catch (error) {
    yield* put(actionLogMessage(LogMessageType.REALM_ERROR, error));
  }
}

export const databaseWatchers: Watcher[] = [
  { type: ACTION_REALM_CLEANUP, kind: "latest", worker: realmCleanupWorker },
  { type: ACTION_REALM_CLEAR, kind: "latest", worker: realmClearWorker },
];
