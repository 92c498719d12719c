import { PermissionStatus } from "./types";

const STATUSES: Record<NotificationPermission, PermissionStatus> = {
  granted: PermissionStatus.GRANTED,
  // The browser asks once; after a refusal only its settings help.
  denied: PermissionStatus.BLOCKED,
  default: PermissionStatus.DENIED,
};

export async function checkNotificationPermission(): Promise<PermissionStatus> {
  return "Notification" in window
    ? STATUSES[Notification.permission]
    : PermissionStatus.UNAVAILABLE;
}

/** No page can open the system's settings: the browser asks instead. */
export async function openNotificationSettings(): Promise<void> {
  await requestNotificationPermission();
}

export async function requestNotificationPermission(): Promise<PermissionStatus> {
  if (!("Notification" in window)) return PermissionStatus.UNAVAILABLE;
  return STATUSES[await Notification.requestPermission()];
}
