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

const activityListeners = new Set<(activityType: string) => void>();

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

  onActivity(listener: (activityType: string) => void): () => void {
    activityListeners.add(listener);
    return () => activityListeners.delete(listener);
  },

  ask(activityType: string): void {
    for (const listener of activityListeners) listener(activityType);
  },
};
