/*
 * Guards against tracking functions that nothing calls, by searching the source text for their
 * names.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import * as trackingActions from "./trackingActions";

/** These events have their names in the reports, but no component dispatches them yet. */
const READY = [
  "actionTrackArticleRead",
  "actionTrackButtonPress",
  "actionTrackEditorsChoiceArticleClick",
  "actionTrackEditorsChoiceNewsInView",
  "actionTrackEditorsChoiceNewsSwipe",
  "actionTrackMarketLive",
  "actionTrackNavigationSwipe",
  "actionTrackNotificationReceived",
  "actionTrackNotificationTapped",
  "actionTrackNotificationToggle",
  "actionTrackPodcastSelfDescribingEvent",
  "actionTrackRecommendedNewsInView",
  "actionTrackRecommendedNewsSwipe",
  "actionTrackShare",
  "actionTrackUrl",
  "trackNavigationClick",
  "trackNavigationSwipe",
];

test("every other event is dispatched by a component", () => {
  // Two levels up, so the search covers the whole source folder and not just analytics.
  const folder = join(__dirname, "../..");
  const code = readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((file) => /\.tsx?$/.test(file) && !/trackingActions|\.test\./.test(file))
    .map((file) => readFileSync(join(folder, file), "utf8"))
    .join();
  // Only functions count, which leaves out the type constants and the enum. A call is recognised
  // by the name followed by an opening bracket.
  const unsent = Object.entries(trackingActions)
    .filter(([name, value]) => typeof value === "function" && !code.includes(`${name}(`))
    .map(([name]) => name);
  // Exact equality also fails once a listed function gets a caller, so its entry must then go.
  expect(unsent.sort()).toEqual(READY);
});
