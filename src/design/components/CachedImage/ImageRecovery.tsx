import { useRecovery } from "@/core/load/useRecovery";

/**
 * Requests an image again after it has failed to load. This is a separate component, so that images
 * that load normally do not register its event listeners.
 */
export function ImageRecovery({ retry }: { retry: () => void }) {
  useRecovery("failed", retry);
  return null;
}
