import { device } from "@/platform/system/device";
import { readUserAgent, userAgentHeader } from "@/platform/system/device/userAgent";
import type { ApiRequest } from "../config/buildRequest";
import { call, type Steps } from "../effects";
import type { Next, RequestMiddleware } from "./fetchRequest";
import type { ApiResponse } from "./sendRequest";

export const addHeaders =
  (headers: Record<string, string>): RequestMiddleware =>
  (request, next) =>
    next({ ...request, headers: { ...request.headers, ...headers } });

export const addPushTokenId = (id: string): RequestMiddleware =>
  addHeaders(id ? { "X-UDID": id } : {});

export const addDeviceId: RequestMiddleware = addPushTokenId(device.uniqueId);

export const addApplictionContentType: RequestMiddleware = addHeaders({
  "Content-Type": "application/json",
});

/** Sends the given user agent, or the device's own if it is empty. */
export function* addUserAgentHelper(
  request: ApiRequest,
  next: Next,
  userAgent: string,
): Steps<ApiResponse | undefined> {
  const name = userAgent || (yield* call(readUserAgent));
  return yield* addHeaders(userAgentHeader(name))(request, next);
}

export const addUserUgent =
  (userAgent = ""): RequestMiddleware =>
  (request, next) =>
    addUserAgentHelper(request, next, userAgent);
