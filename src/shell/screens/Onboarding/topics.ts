import { BuildConfig } from "@/core/config/buildConfig";
import { push } from "@/platform/vendors/push";
import { fetchTopics } from "@/platform/vendors/push/fetchTopics";
import { requestNotificationPermission } from "@/platform/vendors/push/permission";
import { PermissionStatus, type PushTopic } from "@/platform/vendors/push/types";

const ignore = () => undefined;

const fetchOffered = () => fetchTopics(BuildConfig.AIRSHIP_PREFERENCE_CENTER_ID);

/** Subscribes the reader to all push notification topics as a default, and returns the topics. */
export async function followAllTopics(): Promise<PushTopic[]> {
  const topics = await fetchOffered();
  for (const topic of topics) push.subscribe(topic.subscription_id).catch(ignore);
  return topics;
}

export async function requestPushNotificationPermission(): Promise<PermissionStatus> {
  const status = await requestNotificationPermission();
  if (status === PermissionStatus.GRANTED) await push.setUserNotificationsEnabled(true);
  return status;
}

/**
 * Requests the notification permission if the reader subscribes to any push topic. If the
 * permission is refused, the reader is unsubscribed from all topics.
 */
export async function settleNotifications(): Promise<void> {
  const followed = await push.getSubscriptionLists();
  if (!followed.length) return;
  if ((await requestPushNotificationPermission()) === PermissionStatus.GRANTED) return;
  for (const topic of await fetchOffered()) push.unsubscribe(topic.subscription_id).catch(ignore);
}
