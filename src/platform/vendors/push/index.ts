import { createQueue } from "../../storage/createQueue";
import { buildValue, serviceValue } from "../../system/buildConfig";
import { device } from "../../system/device";
import { request } from "../request";
import type { PreferenceCenter } from "./types";

type Settings = {
  appKey: string;
  appSecret: string;
  site: "eu";
  urlAllowList: string[];
  android: { icon: string; accentColor: string };
};

const channel = () => `${serviceValue("pushUrl")}/channels/${encodeURIComponent(device.uniqueId)}`;
const list = (id: string) => `${channel()}/subscription-lists/${encodeURIComponent(id)}`;

/**
 * The latest subscribe or unsubscribe request per push topic. A new request waits for the previous
 * one, so that they reach the server in order.
 */
const changes = new Map<string, Promise<unknown>>();

async function changeList(id: string, method: "PUT" | "DELETE"): Promise<void> {
  const change = Promise.allSettled([changes.get(id)]).then(() => request(list(id), { method }));
  changes.set(id, change);
  await change;
}

/** Sends changes of the linked reader in order, so that a slow logout cannot undo a login. */
const inOrder = createQueue();

/**
 * The push service client: it registers the device, manages its topics and links it to a reader.
 */
export const push = {
  async takeOff({ appKey, site }: Settings): Promise<void> {
    await request(channel(), {
      method: "PUT",
      json: { appKey, site, agency: buildValue("AGENCY") },
    });
  },

  /** Returns the id of the device's channel at the push service. */
  async getChannelId(): Promise<string> {
    return device.uniqueId;
  },

  async identify(urn: string): Promise<void> {
    await inOrder(() => request(`${channel()}/contact`, { method: "PUT", json: { urn } }));
  },
  async resetContact(): Promise<void> {
    await inOrder(() => request(`${channel()}/contact`, { method: "DELETE" }));
  },

  async getPreferenceCenter(id: string): Promise<PreferenceCenter | undefined> {
    const address = `${serviceValue("pushUrl")}/preference-centers/${encodeURIComponent(id)}`;
    return (await request(address)) as PreferenceCenter | undefined;
  },
  /** Returns the ids of the subscribed topics, after pending changes have finished. */
  async getSubscriptionLists(): Promise<string[]> {
    await Promise.allSettled(changes.values());
    const ids = (await request(`${channel()}/subscription-lists`)) ?? [];
    if (!Array.isArray(ids)) throw new SyntaxError("The subscription lists cannot be read");
    return ids;
  },
  subscribe: (id: string) => changeList(id, "PUT"),
  unsubscribe: (id: string) => changeList(id, "DELETE"),

  async setUserNotificationsEnabled(enabled: boolean): Promise<void> {
    await request(`${channel()}/notifications`, { method: "PUT", json: { enabled } });
  },

  async trackScreen(screen: string): Promise<void> {
    await request(`${channel()}/screens`, { method: "POST", json: { screen } });
  },

  /**
   * Reports the link of a tapped notification. In a browser a tap can be simulated with
   * `dispatchEvent(new CustomEvent("push-link", { detail: "issue/123" }))`.
   */
  onDeepLink(listener: (link: string) => void): () => void {
    const tell = (event: Event) => listener(String((event as CustomEvent).detail));
    globalThis.addEventListener?.("push-link", tell);
    return () => globalThis.removeEventListener?.("push-link", tell);
  },
};
