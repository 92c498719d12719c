import { keyValueStore } from "@/platform/storage/keyValueStore";

/** The storage key whose presence means that the reader has completed the onboarding. */
export const CORVANE_ONBOARDING = "corvane_tutorial";

/** Stores that onboarding is done. If the write fails, onboarding is merely shown again. */
export const keepIntroduced = (): Promise<void> =>
  keyValueStore.set(CORVANE_ONBOARDING, "true").catch(() => undefined);
