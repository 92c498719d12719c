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
  const folder = join(__dirname, "../..");
  const code = readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((file) => /\.tsx?$/.test(file) && !/trackingActions|\.test\./.test(file))
    .map((file) => readFileSync(join(folder, file), "utf8"))
    .join();
  const unsent = Object.keys(trackingActions).filter(
    (name) => /^(actionTrack|track)/.test(name) && !new RegExp(`\\b${name}\\b`).test(code),
  );
  expect(unsent.sort()).toEqual(READY);
});
