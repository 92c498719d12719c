import { device } from "@/platform/system/device";
import type { RequestMiddleware } from "./fetchRequest";

function addHeader(name: string, value: string): RequestMiddleware {
  return (request, next) =>
    next(value ? { ...request, headers: { ...request.headers, [name]: value } } : request);
}

export const addDeviceId: RequestMiddleware = addHeader("X-UDID", device.uniqueId);

export const addApplictionContentType: RequestMiddleware = addHeader(
  "Content-Type",
  "application/json",
);
