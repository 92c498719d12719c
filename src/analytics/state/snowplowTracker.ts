import { BuildConfig, getAppVersion } from "@/core/config/buildConfig";
import { Metrics } from "@/design/metrics";
import { device } from "@/platform/system/device";
import { buildNumber } from "@/platform/system/device/buildNumber";
import { createTracker, type Tracker } from "@/platform/vendors/tracker";

/** Up to this many analytics events are queued until the Snowplow tracker has been initialised. */
const HELD_EVENTS = 50;

let tracker: Tracker | undefined;
let held: ((tracker: Tracker) => void)[] = [];

/** Initialises the app's single Snowplow tracker with the id of the logged-in reader. */
export function initSnowplowTracker(userId?: string): void {
  const sides = [Metrics.screenWidth, Metrics.screenHeight];
  const [width, height] = sides.map(Math.round);
  const [pixelWidth, pixelHeight] = sides.map((side) => Math.round(side * device.pixelRatio));
  const created = createTracker("corvane", {
    endpoint: BuildConfig.SNOWPLOW_URL,
    appId: `app_tovaro_${BuildConfig.AGENCY}`,
    application: { version: getAppVersion(), build: buildNumber },
    userId,
    domainUserId: device.uniqueId,
    screenResolution: [pixelWidth, pixelHeight],
    screenViewport: [width, height],
  });
  tracker = created;
  const waiting = held;
  held = [];
  for (const send of waiting) send(created);
}

export const getSnowplowTracker = (): Tracker | undefined => tracker;

/**
 * Sends an analytics event, or queues it until the Snowplow tracker exists. A full queue drops its
 * oldest event.
 */
export function withTracker(send: (tracker: Tracker) => void): void {
  if (tracker) send(tracker);
  else held = [...held, send].slice(-HELD_EVENTS);
}
