import { serviceValue } from "../../system/buildConfig";
import { device } from "../../system/device";
import { request } from "../request";

type Item = { item_id: string; item_name: string; item_category: string };

let userId = "";

async function log(name: string, params: object): Promise<void> {
  await request(`${serviceValue("monitoringUrl")}/usage`, {
    method: "POST",
    keepalive: true,
    json: { name, params, device: device.uniqueId, at: Date.now() },
  });
}

/** Logs usage events. Each method rejects if its event could not be sent. */
export const usageAnalytics = {
  logEvent: log,
  logScreenView: (params: { screen_name?: string; screen_class?: string }) =>
    log("screen_view", params),
  logViewItem: (params: { items: Item[] }) => log("view_item", params),
};

/** Holds the user id that crash reports carry if the reader has consented. */
export const crashReporter = {
  setUserId(id: string): void {
    userId = id;
  },
  getUserId: (): string => userId,
};
