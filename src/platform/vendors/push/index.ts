import { createQueue } from "../../storage/createQueue";
import { buildValue, serviceValue } from "../../system/buildConfig";
import { device } from "../../system/device";
import { createInbox } from "../../system/listeners";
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

/** Sends all changes of the channel in order, so that a slow logout cannot undo a login. */
const inOrder = createQueue();

async function change(address: string, options: Parameters<typeof request>[1]): Promise<void> {
  await inOrder(() => request(address, options));
}

const deepLinks = createInbox<string>();
// In a browser, a tap on a notification can be simulated with
// `dispatchEvent(new CustomEvent("push-link", { detail: "issue/123" }))`.
globalThis.addEventListener?.("push-link", (event) =>
  deepLinks.put(String((event as CustomEvent).detail)),
);

/**
 * The push service client: it registers the device, manages its topics and links it to a reader.
 */
export const push = {
  takeOff: ({ appKey, site }: Settings) =>
    change(channel(), { method: "PUT", json: { appKey, site, agency: buildValue("AGENCY") } }),

  /** Returns the id of the device's channel at the push service. */
  async getChannelId(): Promise<string> {
    return device.uniqueId;
  },

  identify: (urn: string) => change(`${channel()}/contact`, { method: "PUT", json: { urn } }),
  resetContact: () => change(`${channel()}/contact`, { method: "DELETE" }),

  async getPreferenceCenter(id: string): Promise<PreferenceCenter | undefined> {
    const address = `${serviceValue("pushUrl")}/preference-centers/${encodeURIComponent(id)}`;
    return (await request(address)) as PreferenceCenter | undefined;
  },
  /** Returns the ids of the subscribed topics, after pending changes have finished. */
  async getSubscriptionLists(): Promise<string[]> {
    // The service may answer `null` for a device without topics.
    const ids = (await inOrder(() => request(`${channel()}/subscription-lists`))) ?? [];
    if (!Array.isArray(ids)) throw new SyntaxError("The subscription lists cannot be read");
    return ids;
  },
  subscribe: (id: string) => change(list(id), { method: "PUT" }),
  unsubscribe: (id: string) => change(list(id), { method: "DELETE" }),
  setUserNotificationsEnabled: (enabled: boolean) =>
    change(`${channel()}/notifications`, { method: "PUT", json: { enabled } }),

  async trackScreen(screen: string): Promise<void> {
    await request(`${channel()}/screens`, { method: "POST", json: { screen } });
  },

  /** Reports the link of each tapped notification once, also of those tapped earlier. */
  onDeepLink: deepLinks.open,
};
