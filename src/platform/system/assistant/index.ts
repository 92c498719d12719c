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
 * The phone's assistant. Nothing here speaks to one yet: a page that is donated is remembered, and
 * asking for it again comes back as its activity.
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
