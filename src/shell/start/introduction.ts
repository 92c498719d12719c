import { keyValueStore } from "@/platform/storage/keyValueStore";

/** Key-value entry: any value means that the reader has seen the introduction. */
export const CORVANE_ONBOARDING = "corvane_tutorial";

/** A flag that can't be kept shows the introduction again next time, and nothing worse. */
export const keepIntroduced = (): Promise<void> =>
  keyValueStore.set(CORVANE_ONBOARDING, "true").catch(() => undefined);
