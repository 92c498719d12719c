import type { Action } from "@/core/action";
import { BuildConfig } from "@/core/config/buildConfig";
import type { ApiRequest } from "@/core/config/buildRequest";
import { put, type Steps, select } from "@/core/effects";
import { logFailedApiCall } from "@/core/log/logFailedApiCall";
import { forPresentReader } from "@/core/presentReader";
import {
  type CacheHandler,
  cacheFirstHelper,
  cacheNetworkFirstHelper,
} from "@/core/request/cachePolicies";
import { fetchRequest, type RequestMiddleware } from "@/core/request/fetchRequest";
import { type ApiResponse, RequestError } from "@/core/request/sendRequest";
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { isRecord } from "@/core/store/isRecord";
import { authorize } from "@/core/tokens/authorization";
import { failAction } from "@/core/workers/failAction";
import { device } from "@/platform/system/device";
import { type AccessCheck, paywallAdd, paywallHasAccess } from "../state/paywalls";

const PATH = "paywall/fullbump/";
/** Seconds for which a reader with access is not asked about again. */
const GRANTED_TTL = 120;
const ASKED_TTL = 1800;

type Answer = { hasAccess?: boolean };

const isRefusal = ({ status, data }: ApiResponse): boolean =>
  status === 401 && (data as Answer | undefined)?.hasAccess === false;

/** "No access" may come as a 401, which is an answer here and no reason to renew a token. */
const acceptRefusal: RequestMiddleware = function* (request, next) {
  try {
    return yield* next(request);
  } catch (error) {
    const response = error instanceof RequestError ? error.response : undefined;
    if (response && isRefusal(response)) return response;
    throw error;
  }
};

const storeAccess: CacheHandler = function* (request, { data }) {
  if (data === undefined) return;
  // A login page of the hotel's network, for one.
  if (!isRecord(data)) throw new Error("The access answer cannot be read");
  const { urn } = request.data as AccessCheck;
  yield* put(paywallAdd(urn, (data as Answer).hasAccess));
};

const cachedSteps = [cacheFirstHelper(GRANTED_TTL, storeAccess), authorize, acceptRefusal];
const askingSteps = [cacheNetworkFirstHelper(ASKED_TTL, storeAccess), authorize, acceptRefusal];

const accessRequest = (action: Action<AccessCheck>): ApiRequest => {
  const { urn, accessToken } = action.payload;
  return {
    method: "PUT",
    url: PATH + urn,
    data: {
      uuid: device.uniqueId,
      subscriptionContext: BuildConfig.AGENCY,
      urn,
      accessToken,
    },
    extra: { action },
  };
};

/** Asks the server whether the reader may read an article or blog in full. */
export const accessWorker = forPresentReader(function* (action: Action<AccessCheck>): Steps {
  if (!action.payload) return;
  const { urn } = action.payload;
  const hasAccess = yield* select(paywallHasAccess, urn);
  const isLoggedIn = yield* select(selectUserIsLoggedIn);
  const steps = hasAccess && isLoggedIn ? cachedSteps : askingSteps;
  try {
    yield* fetchRequest(steps, accessRequest(action));
  } catch (error) {
    const response = error instanceof RequestError ? error.response : undefined;
    if (!response) return yield* failAction(action, error);
    yield* logFailedApiCall((error as Error).message, PATH, true);
    // A broken server must not lock paying readers out.
    yield* put(paywallAdd(urn, response.status !== 403 && !isRefusal(response)));
  }
  yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
});
