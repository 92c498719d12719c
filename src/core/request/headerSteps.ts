import { device } from "@/platform/system/device";
import { userAgentHeader } from "@/platform/system/device/userAgent";
import { getUserAgent } from "../config/buildConfig";
import type { ApiRequest } from "../config/buildRequest";
import type { Next, RequestMiddleware } from "./fetchRequest";

const addHeaders =
  (headers: Record<string, string>): RequestMiddleware =>
  (request, next) =>
    next({ ...request, headers: { ...request.headers, ...headers } });

export const addPushTokenId = (id: string): RequestMiddleware =>
  addHeaders(id ? { "X-UDID": id } : {});

export const addDeviceId: RequestMiddleware = addPushTokenId(device.uniqueId);

export const addApplictionContentType: RequestMiddleware = addHeaders({
  "Content-Type": "application/json",
});

/** Sends the given user agent, or the app's own if it is empty. */
export const addUserAgentHelper = (request: ApiRequest, next: Next, userAgent: string) =>
  addHeaders(userAgentHeader(userAgent || getUserAgent()))(request, next);

export const addUserUgent =
  (userAgent = ""): RequestMiddleware =>
  (request, next) =>
    addUserAgentHelper(request, next, userAgent);
