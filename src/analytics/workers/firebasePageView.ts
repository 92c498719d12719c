import { usageAnalytics } from "@/platform/vendors/monitoring/firebase";
import { getSnowplowPageName, SNOWPLOW_PAGE_CLASS_NAMES, type SnowplowPage } from "../model/pages";

const ignoreFailure = () => undefined;

export function firebasePageView(
  page: SnowplowPage | undefined,
  isNonEditorialContent = false,
): void {
  // A page is a number that starts at 0, so only undefined means that there is none.
  if (page === undefined) return;
  const screen_name = getSnowplowPageName(page);
  const screen_class = SNOWPLOW_PAGE_CLASS_NAMES[page];
  if (!isNonEditorialContent) {
    usageAnalytics.logEvent("screen_name", { screen_name }).catch(ignoreFailure);
  }
  usageAnalytics.logScreenView({ screen_name, screen_class }).catch(ignoreFailure);
}
