import { type ApiRequest, buildRequest } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { MarketConfig } from "@/core/config/marketConfig";
import { put, type Steps, select } from "@/core/effects";
import { type CacheHandler, cacheFirstHelper } from "@/core/request/cachePolicies";
import { fetchRequest } from "@/core/request/fetchRequest";
import type { HashedAction } from "@/core/state/actionStatuses";
import { authorize } from "@/core/tokens/authorization";
import { parseAnswer } from "@/core/workers/parseAnswer";
import { GroupIssueValuesMapper } from "../model/GroupIssueValuesMapper";
import type { IssueValue } from "../model/IssueValue";
import {
  actionStoreGroupIssueValues,
  actionStoreIssueValue,
  selectIssueValues,
  selectIssueValueUrnsByGroupUrn,
} from "../state/issueValues";
import {
  actionSetSortedWatchlistIssueValues,
  selectSortedWatchlistIssueValues,
} from "../state/watchlist";

const { GROUP_ISSUE_VALUES, ISSUE_VALUE } = ApiConfig.endpoints;

/** Compares a new quote with the stored one and records whether its day change rose or fell. */
function markChange(quote: IssueValue, held?: IssueValue): IssueValue {
  const before = held?.dayChangePercentage;
  const now = quote.dayChangePercentage;
  if (typeof before !== "number" || typeof now !== "number" || before === now) return quote;
  return { ...quote, dayChangePercentageIncrease: now > before };
}

/** Sorts quotes by day change, highest first. Quotes without a day change come last. */
function sortByDayChange(quotes: readonly IssueValue[]): IssueValue[] {
  const rank = ({ dayChangePercentage }: IssueValue) =>
    Number.isFinite(dayChangePercentage) ? Number(dayChangePercentage) : -Infinity;
  return [...quotes].sort((first, second) => {
    const [one, other] = [rank(first), rank(second)];
    return one === other ? 0 : other - one;
  });
}

const handleGroupIssueValuesResponse: CacheHandler = function* (request, response) {
  const groupUrn = request.extra?.groupUrn as string | undefined;
  const quotes = response.data as IssueValue[] | undefined;
  if (!groupUrn || !quotes) return;
  const held = yield* select(selectIssueValues);
  const marked = quotes.map((quote) => markChange(quote, held[quote.urn]));
  yield* put(actionStoreGroupIssueValues(groupUrn, marked));
};

const isOfWatchlist = (action: unknown): boolean =>
  Boolean((action as { payload?: { isWatchlist?: boolean } } | undefined)?.payload?.isWatchlist);

const handleIssueValueResponse: CacheHandler = function* (request, response) {
  const quotes = response.data as IssueValue[] | undefined;
  if (!quotes?.length) return;
  if (isOfWatchlist(request.extra?.action)) {
    yield* put(actionSetSortedWatchlistIssueValues(sortByDayChange(quotes)));
    return;
  }
  for (const quote of quotes) yield* put(actionStoreIssueValue(quote));
};

/**
 * Fetches quotes unless they were fetched recently. After an app restart the cache still marks them
 * as fresh although the store has lost them, so the cache is bypassed if `areHeld` is false.
 */
function* fetchQuotes(handler: CacheHandler, request: ApiRequest, areHeld: boolean): Steps {
  const steps = [
    cacheFirstHelper(MarketConfig.markets.cacheTimeToLive, handler, !areHeld),
    parseAnswer((data) => GroupIssueValuesMapper.map(data)),
    authorize,
  ];
  yield* fetchRequest(steps, request);
}

export function* apiFetchGroupIssueValues(groupUrn: string, action: HashedAction): Steps {
  const values = { stockMarketGroupUrn: groupUrn };
  const request = buildRequest(GROUP_ISSUE_VALUES, values, action, { groupUrn });
  const members = yield* select(selectIssueValueUrnsByGroupUrn, groupUrn);
  yield* fetchQuotes(handleGroupIssueValuesResponse, request, Boolean(members));
}

/** Fetches the quotes of one security, or of several whose URNs are joined by commas. */
export function* apiFetchIssueValue(issueUrn: string, action: HashedAction): Steps {
  const request = buildRequest(ISSUE_VALUE, { issueUrn }, action);
  const held = isOfWatchlist(action)
    ? (yield* select(selectSortedWatchlistIssueValues))?.map(({ urn }) => urn)
    : Object.keys(yield* select(selectIssueValues));
  const areHeld = issueUrn.split(",").every((urn) => held?.includes(urn));
  yield* fetchQuotes(handleIssueValueResponse, request, areHeld);
}
