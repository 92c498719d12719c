import type { TrackingPermission } from "./types";

/** Browsers have no such question. */
export const trackingPermission: TrackingPermission = {
  getStatus: async () => "unavailable",
  request: async () => "unavailable",
};
