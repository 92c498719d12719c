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

/** Items that one run removes at most; the others wait for the next start. */
const LARGEST_CLEANUP = 1000;
/** Milliseconds that leave the app time to open before it looks through the whole database. */
const CALM = 30_000;

const storedTypes = [
  [RealmType.ARTICLE, "Article"],
  [RealmType.BLOG, "Blog"],
  [RealmType.NEWSPAPER, "Newspaper"],
] as const;

/**
 * Removes expired items once newer ones have come: until then, offline for one, they may be all that
 * the reader has. What a kept list shows stays with it.
 */
export function* realmCleanupWorker(): Steps {
  yield* take([ACTION_ADD_REALM_ITEM, ACTION_ADD_REALM_ITEM_LIST]);
  if (!onlineManager.isOnline()) return;
  const database = RealmHandler.getInstance();
  const listed = getListedTexts();
  let left = LARGEST_CLEANUP;
  for (const [type, storedType] of storedTypes) {
    // Taken right before their removal: an item that was just written again is no longer expired.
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
