import { device } from "@/platform/system/device";
import { userAgentHeader } from "@/platform/system/device/userAgent";
import { BuildConfig, getRequestTimeout, isBetaProd, isBetaStaging } from "../config/buildConfig";
import type { ApiRequest } from "../config/buildRequest";
import { call, put, type Steps } from "../effects";
import { LogMessageType } from "../log/logMessage";
import { logRequest } from "../log/logRequest";
import { ActionStatusEnum, actionStatusAdd } from "../state/actionStatuses";
import { type ApiResponse, RequestError, sendRequest } from "./sendRequest";

/** Passes an HTTP request to the next middleware, and returns the response if there is one. */
export type Next = (request: ApiRequest) => Steps<ApiResponse | undefined>;

/** Middleware around the HTTP call. It may change the request or response, or skip the call. */
export type RequestMiddleware = (request: ApiRequest, next: Next) => Steps<ApiResponse | undefined>;

/** Returns the headers by which the publisher's firewall recognises test builds. */
function environmentHeaders(): Record<string, string> {
  if (BuildConfig.ENVIRONMENT === "staging" || isBetaStaging()) return userAgentHeader("facebot");
  return isBetaProd() ? { network_debug: `network_debug-${device.uniqueId}` } : {};
}

/** Returns the request with an absolute URL and the headers that every request carries. */
export function completeRequest(request: ApiRequest): ApiRequest {
  const isRelative = request.url && !request.url.startsWith("http");
  return {
    ...request,
    url: isRelative ? BuildConfig.BASE_URL + request.url : request.url,
    timeout: getRequestTimeout(),
    headers: { ...request.headers, ...environmentHeaders() },
  };
}

/** Whether the request asks for newer content than what is held. */
export const isReload = ({ extra }: ApiRequest): boolean =>
  (extra?.action as { reload?: boolean } | undefined)?.reload === true;

function* send(request: ApiRequest): Steps<ApiResponse> {
  const action = request.extra?.action;
  if (action) {
    const status = isReload(request) ? ActionStatusEnum.RELOADING : ActionStatusEnum.RUNNING;
    yield* put(actionStatusAdd(action, status));
  }
  yield* logRequest(LogMessageType.API, request);
  return yield* call(sendRequest, request);
}

/**
 * Runs a request through the middleware, outermost first, and returns its result or throws its
 * error. Without middleware, the request is sent directly.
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
