import { keyValueStore } from "@/platform/storage/keyValueStore";
import { beforeDeadline } from "./deadline";

/** The storage key whose presence means that the reader has completed the onboarding. */
export const CORVANE_ONBOARDING = "corvane_tutorial";

let isDone = false;

/**
 * Whether the reader has completed the onboarding. The app asks anew each time it mounts, as Android
 * can mount it several times in one process.
 */
export const isIntroduced = (): boolean => isDone;

/**
 * Reads whether onboarding was done in an earlier run. If storage cannot be read, it counts as done,
 * so that it does not appear at every start.
 */
export async function readIntroduced(): Promise<void> {
  const stored = await beforeDeadline(keyValueStore.get(CORVANE_ONBOARDING)).catch(() => "true");
  if (stored) isDone = true;
}

/** Stores that onboarding is done. If the write fails, onboarding is merely shown again. */
export function keepIntroduced(): Promise<void> {
  isDone = true;
  return keyValueStore.set(CORVANE_ONBOARDING, "true").catch(() => undefined);
}
