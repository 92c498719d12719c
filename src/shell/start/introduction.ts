import { keyValueStore } from "@/platform/storage/keyValueStore";

/** Key-value entry: any value means that the reader has seen the introduction. */
export const CORVANE_ONBOARDING = "corvane_tutorial";

/** Stores that onboarding is done. If the write fails, onboarding is merely shown again. */
export const keepIntroduced = (): Promise<void> =>
  keyValueStore.set(CORVANE_ONBOARDING, "true").catch(() => undefined);
