import { useRecovery } from "@/core/load/useRecovery";

/** Rendered only for a picture that has failed, so that the hundreds of others need no listeners. */
export function AskAgain({ ask }: { ask: () => void }) {
  useRecovery("failed", ask);
  return null;
}
