import type { TrackingPermission } from "./types";

/** Browsers have no tracking permission. */
export const trackingPermission: TrackingPermission = {
  getStatus: async () => "unavailable",
  request: async () => "unavailable",
};
