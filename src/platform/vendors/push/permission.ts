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

/** A web page cannot open the system settings, so this shows the browser's prompt instead. */
export async function openNotificationSettings(): Promise<void> {
  await requestNotificationPermission();
}

export async function requestNotificationPermission(): Promise<PermissionStatus> {
  if (!("Notification" in window)) return PermissionStatus.UNAVAILABLE;
  return STATUSES[await Notification.requestPermission()];
}
