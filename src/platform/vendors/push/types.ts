export type PushTopic = {
  subscription_id: string;
  display: { name: string; description?: string };
};

/** The push notification topics that the publisher offers, grouped into sections. */
export type PreferenceCenter = { sections: { items?: Partial<PushTopic>[] }[] };

/** Whether the system lets the app show notifications. */
export enum PermissionStatus {
  UNAVAILABLE = "unavailable",
  DENIED = "denied",
  BLOCKED = "blocked",
  GRANTED = "granted",
}
