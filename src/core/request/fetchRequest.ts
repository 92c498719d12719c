import { device } from "@/platform/system/device";
import { BuildConfig, getRequestTimeout, isBetaProd, isBetaStaging } from "../config/buildConfig";
import type { ApiRequest } from "../config/buildRequest";
import { call, put, type Steps } from "../effects";
import { LogMessageType } from "../log/logMessage";
import { logRequest } from "../log/logRequest";
import { ActionStatusEnum, actionStatusAdd } from "../state/actionStatuses";
import { type ApiResponse, RequestError, sendRequest } from "./sendRequest";

/** Runs the rest of the chain; gives nothing when a step gave up. */
export type Next = (request: ApiRequest) => Steps<ApiResponse | undefined>;

/** One step around the HTTP call: it may change the request or the response, or skip the call. */
export type RequestMiddleware = (request: ApiRequest, next: Next) => Steps<ApiResponse | undefined>;

/** The header texts by which the publisher's firewall knows test builds. */
function environmentHeaders(): Record<string, string> {
  if (BuildConfig.ENVIRONMENT === "staging" || isBetaStaging()) return { "User-Agent": "facebot" };
  return isBetaProd() ? { network_debug: `network_debug-${device.uniqueId}` } : {};
}

/** The request as it goes out: to a whole address, with what every request carries. */
export function completeRequest(request: ApiRequest): ApiRequest {
  const isRelative = request.url && !request.url.startsWith("http");
  return {
    ...request,
    url: isRelative ? BuildConfig.BASE_URL + request.url : request.url,
    timeout: getRequestTimeout(),
    headers: { ...request.headers, ...environmentHeaders() },
  };
}

function* send(request: ApiRequest): Steps<ApiResponse> {
  const action = request.extra?.action as { type: string; reload?: boolean } | undefined;
  if (action) {
    const status = action.reload === true ? ActionStatusEnum.RELOADING : ActionStatusEnum.RUNNING;
    yield* put(actionStatusAdd(action, status));
  }
  yield* logRequest(LogMessageType.API, request);
  return yield* call(sendRequest, request);
}

/**
 * Runs a request through the steps, the first of which is the outermost, and gives what that one
 * returns. Fails with what the chain fails with. Without steps the request goes out as it is.
 */
export function fetchRequest(request: ApiRequest): Steps<ApiResponse | undefined>;
export function fetchRequest(
  steps: RequestMiddleware | readonly RequestMiddleware[],
  request: ApiRequest,
  logsErrors?: boolean,
): Steps<ApiResponse | undefined>;
export function* fetchRequest(
  stepsOrRequest: RequestMiddleware | readonly RequestMiddleware[] | ApiRequest,
  given?: ApiRequest,
  logsErrors = true,
): Steps<ApiResponse | undefined> {
  const steps = given ? ([stepsOrRequest].flat() as RequestMiddleware[]) : [];
  const request = completeRequest(given ?? (stepsOrRequest as ApiRequest));
  const chain = steps.reduceRight<Next>((next, step) => (changed) => step(changed, next), send);
  try {
    return yield* chain(request);
  } catch (error) {
    const isForbidden = error instanceof RequestError && error.response?.status === 403;
    if (logsErrors && !isForbidden) yield* logRequest(LogMessageType.API_ERROR, request, error);
    throw error;
  }
}
