import type { Action, PlainAction } from "@/core/action";
import { type ApiRequest, buildPostRequest, buildRequest } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { MarketConfig } from "@/core/config/marketConfig";
import { call, delay, put, type Steps, select, type Watcher } from "@/core/effects";
import { forPresentReader } from "@/core/presentReader";
import { fetchRequest } from "@/core/request/fetchRequest";
import { ActionStatusEnum, actionStatusAdd, type HashedAction } from "@/core/state/actionStatuses";
import { authorize } from "@/core/tokens/authorization";
import { failRequest } from "@/core/workers/failAction";
import { parseAnswer } from "@/core/workers/parseAnswer";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";
import type { WatchlistItem } from "../model/WatchlistItem";
import { WatchlistMapper } from "../model/WatchlistMapper";
import {
  ACTION_ADD_TO_WATCHLIST,
  ACTION_FETCH_WATCHLIST_ITEMS,
  ACTION_REMOVE_FROM_WATCHLIST,
  actionResetWatchlistItems,
  actionSetWatchlistItems,
  selectWatchlistItems,
} from "../state/watchlist";

const { GET_WATCHLIST, ADD_TO_WATCHLIST, DELETE_FROM_WATCHLIST } = ApiConfig.endpoints;

function readWatchlist(data: unknown): WatchlistItem[] {
  const items = WatchlistMapper.map(data);
  if (!items) throw new Error("The answer holds no watchlist");
  return items;
}

const watchlistSteps = [parseAnswer(readWatchlist), authorize];

function* apiFetchWatchlistItems(action: HashedAction): Steps<WatchlistItem[]> {
  const response = yield* fetchRequest(
    watchlistSteps,
    buildRequest(GET_WATCHLIST, undefined, action),
  );
  if (!response) throw new Error("No answer for the watchlist");
  return response.data as WatchlistItem[];
}

function* storeWatchlist(items: WatchlistItem[]): Steps {
  yield* put(items.length ? actionSetWatchlistItems(items) : actionResetWatchlistItems());
}

const fetchWatchlistItemsWorker = forPresentReader(function* (action: PlainAction): Steps {
  try {
    yield* storeWatchlist(yield* apiFetchWatchlistItems(action));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failRequest(action, error, GET_WATCHLIST.path);
  }
});

/** A change takes a moment to show: asks again until the length differs, a few times at most. */
function* retryFetchWatchlist(previous: WatchlistItem[], action: HashedAction): Steps {
  const { maxNumberOfAttempts, refreshInterval } = MarketConfig.watchlist;
  let items = previous;
  for (let attempt = 1; attempt <= maxNumberOfAttempts; attempt += 1) {
    items = yield* apiFetchWatchlistItems(action);
    if (items.length !== previous.length) break;
    yield* delay(refreshInterval ** attempt * 100);
  }
  yield* storeWatchlist(items);
}

function* changeWatchlist(
  action: HashedAction,
  request: ApiRequest,
  textKey: "add" | "remove",
  apiPath: string,
): Steps {
  try {
    const previous = yield* select(selectWatchlistItems);
    yield* fetchRequest(authorize, request);
    yield* retryFetchWatchlist(previous, action);
    yield* call(showToast, i18n.t(`watchlist.searchStock.toastMessage.${textKey}`));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failRequest(action, error, apiPath);
  }
}

type IssueAction = Action<{ issueUrn: string }>;

const addToWatchlistWorker = forPresentReader(function* (action: IssueAction): Steps {
  const request = buildPostRequest(ADD_TO_WATCHLIST, undefined, action.payload, action);
  yield* changeWatchlist(action, request, "add", ADD_TO_WATCHLIST.path);
});

const removeFromWatchlistWorker = forPresentReader(function* (action: IssueAction): Steps {
  const request = buildRequest(DELETE_FROM_WATCHLIST, action.payload, action);
  yield* changeWatchlist(action, request, "remove", DELETE_FROM_WATCHLIST.path);
});

export const watchlistWatchers: Watcher[] = [
  { type: ACTION_FETCH_WATCHLIST_ITEMS, kind: "every", worker: fetchWatchlistItemsWorker },
  { type: ACTION_ADD_TO_WATCHLIST, kind: "every", worker: addToWatchlistWorker },
  { type: ACTION_REMOVE_FROM_WATCHLIST, kind: "every", worker: removeFromWatchlistWorker },
];
