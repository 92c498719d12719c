import { createListeners } from "../listeners";

/** A page that the system may propose to the reader. */
type Shortcut = {
  activityType: string;
  persistentIdentifier: string;
  title: string;
  requiredUserInfoKeys: string[];
  keywords: string[];
  isEligibleForSearch: boolean;
  isEligibleForPrediction: boolean;
  isEligibleForHandoff: boolean;
  needsSave: boolean;
};

const activityListeners = createListeners<[activityType: string]>();

/**
 * A stand-in for the phone's voice assistant. It remembers donated pages and reports a requested
 * one as an activity.
 */
export const assistant = {
  donated: new Map<string, Shortcut>(),

  donate(shortcut: Shortcut): void {
    assistant.donated.set(shortcut.activityType, shortcut);
  },

  async getLaunchActivity(): Promise<string | undefined> {
    return undefined;
  },

  onActivity: activityListeners.add,
  ask: activityListeners.tell,
};
