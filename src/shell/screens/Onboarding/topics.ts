import { configurationCenterID } from "@/core/config/buildConfig";
import { within } from "@/core/within";
import { push } from "@/platform/vendors/push";
import { fetchTopics } from "@/platform/vendors/push/fetchTopics";
import { requestNotificationPermission } from "@/platform/vendors/push/permission";
import { PermissionStatus, type PushTopic } from "@/platform/vendors/push/types";

/**
 * The onboarding waits no longer than this many milliseconds for the push service. Some browsers show
 * the permission prompt only within 5 seconds after a press.
 */
const PATIENCE = 4000;

const ignore = () => undefined;

const fetchOffered = () => fetchTopics(configurationCenterID);

/** Subscribes the reader to all push notification topics as a default, and returns the topics. */
export async function followAllTopics(): Promise<PushTopic[]> {
  const topics = await fetchOffered();
  for (const topic of topics) push.subscribe(topic.subscription_id).catch(ignore);
  return topics;
}

export async function requestPushNotificationPermission(): Promise<PermissionStatus> {
  const status = await requestNotificationPermission();
  if (status === PermissionStatus.GRANTED) push.setUserNotificationsEnabled(true).catch(ignore);
  return status;
}

async function dropAllTopics(): Promise<void> {
  for (const topic of await fetchOffered()) push.unsubscribe(topic.subscription_id).catch(ignore);
}

/**
 * Requests the notification permission unless the reader subscribes to no push topic. As the topics
 * are followed by default, it is also requested if the push service is slow to list them. If the
 * permission is refused, the reader is unsubscribed from all topics.
 */
export async function settleNotifications(): Promise<void> {
  const timeout = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE));
  const followed = await Promise.race([push.getSubscriptionLists(), timeout]);
  if (followed?.length === 0) return;
  if ((await requestPushNotificationPermission()) === PermissionStatus.GRANTED) return;
  await within(PATIENCE, dropAllTopics());
}
