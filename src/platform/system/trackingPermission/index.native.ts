import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from "expo-tracking-transparency";
import type { TrackingPermission, TrackingStatus } from "./types";

const STATUSES: Record<PermissionStatus, TrackingStatus> = {
  [PermissionStatus.GRANTED]: "authorized",
  [PermissionStatus.DENIED]: "denied",
  [PermissionStatus.UNDETERMINED]: "not-determined",
};

const ask = async (question: () => Promise<PermissionResponse>): Promise<TrackingStatus> =>
  isAvailable() ? STATUSES[(await question()).status] : "unavailable";

export const trackingPermission: TrackingPermission = {
  getStatus: () => ask(getTrackingPermissionsAsync),
  request: () => ask(requestTrackingPermissionsAsync),
};
