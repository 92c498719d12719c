/*
 * Fetches the investment funds that belong to an article, from up to two endpoints at once. One
 * request goes by the article's URN and the other by an index URN, and both results are stored
 * under the same key. A single status, recorded after both have finished, covers the pair.
 */
import type { FundsAnswer } from "@/content/model/issue/Fund";
import { FundMapper } from "@/content/model/issue/FundMapper";
import type { Action } from "@/core/action";
import { buildRequest } from "@/core/config/buildRequest";
import { ApiConfig, type Endpoint } from "@/core/config/endpoints";
import { all, put, type Steps, type Watcher } from "@/core/effects";
import { fetchRequest } from "@/core/request/fetchRequest";
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { authorizeClient } from "@/core/tokens/authorization";
import { failRequest } from "@/core/workers/failAction";
import { parseAnswer } from "@/core/workers/parseAnswer";
import {
  ACTION_FUNDS_FETCH,
  actionSectorFundsAdd,
  actionStockFundsAdd,
  type FundsFetch,
} from "../state/funds";

const { GET_SECTOR_FUNDS, ISSUE_DETAIL } = ApiConfig.endpoints;
/**
 * Names both endpoints, because the one error handler below cannot tell which of the two requests
 * failed.
 */
const API_PATH = "content/fundinformation/sector/ OR issue/detail/";

/**
 * Both endpoints share these steps, so `FundMapper` has to cope with either answer.
 */
const steps = [parseAnswer((data) => FundMapper.map(data)), authorizeClient];

function* fundsFetch(
  endpoint: Endpoint,
  urn: string | undefined,
  key: string,
  store: (data: FundsAnswer, key: string) => Action,
): Steps {
  // A missing URN skips this request without an error, so the other one can still run alone.
  if (!urn) return;
  const request = { ...buildRequest(endpoint, { urn }), extra: { key } };
  const response = yield* fetchRequest(steps, request);
  const funds = response?.data as FundsAnswer | undefined;
  // Without funds in the answer nothing is stored, yet the worker still records success.
  if (funds) yield* put(store(funds, key));
}

function* fundsFetchWorker(action: Action<FundsFetch>): Steps {
  const { articleUrn, indexUrn, keyUrn } = action.payload;
  // Needs the key and at least one of the two URNs. Otherwise it stops before any status is
  // recorded.
  if (!keyUrn || !(articleUrn || indexUrn)) return;
  try {
    yield* all({
      sector: fundsFetch(GET_SECTOR_FUNDS, articleUrn, keyUrn, actionSectorFundsAdd),
      stock: fundsFetch(ISSUE_DETAIL, indexUrn, keyUrn, actionStockFundsAdd),
    });
    // Reached only if neither request threw an error.
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failRequest(action, error, API_PATH);
  }
}

// Requests for the investment funds shown with an article run in parallel, so that one article's
// request does not cancel another's.
export const fundsWatchers: Watcher[] = [
  { type: ACTION_FUNDS_FETCH, kind: "every", worker: fundsFetchWorker },
];
