import type { ExpoConfig } from "expo/config";
import { withMainActivity } from "expo/config-plugins";

const START = "super.onCreate(null)";

/**
 * When a reader returns to the app through the recent apps, or Android restores or replaces the
 * activity, the activity gets the intent again that once launched it. The link or shortcut in that
 * intent was opened then, so this code drops it.
 */
const FORGET = `val isOld = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isOld || savedInstanceState != null) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    `;

export function forgetOldIntents(mainActivity: string): string {
  if (!mainActivity.includes(START)) throw new Error(`MainActivity has no "${START}"`);
  return mainActivity.replace(START, FORGET + START);
}

/** Makes Android open each link and shortcut only once. */
export const withFreshIntents = (config: ExpoConfig): ExpoConfig =>
  withMainActivity(config, (project) => {
    project.modResults.contents = forgetOldIntents(project.modResults.contents);
    return project;
  });
