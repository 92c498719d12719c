import { PermissionStatus } from "./types";

const STATUSES: Record<NotificationPermission, PermissionStatus> = {
  granted: PermissionStatus.GRANTED,
  // A browser prompts for notifications only once; a refusal can be undone only in its settings.
  denied: PermissionStatus.BLOCKED,
  default: PermissionStatus.DENIED,
};

export async function checkNotificationPermission(): Promise<PermissionStatus> {
  return "Notification" in window
    ? STATUSES[Notification.permission]
    : PermissionStatus.UNAVAILABLE;
}

/**
 * A web page cannot open the system settings, so this function shows the browser's notification
 * permission prompt instead.
 */
export async function openNotificationSettings(): Promise<void> {
  await requestNotificationPermission();
}

export async function requestNotificationPermission(): Promise<PermissionStatus> {
  if (!("Notification" in window)) return PermissionStatus.UNAVAILABLE;
  return STATUSES[await Notification.requestPermission()];
}
