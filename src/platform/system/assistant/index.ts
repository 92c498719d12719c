import { createListeners } from "../listeners";

/** A screen of the app that the voice assistant may suggest to the reader. */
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
 * A stand-in for the phone's voice assistant. The app registers screens with `donate`, and `ask`
 * simulates the reader asking the assistant to open one of them.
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
