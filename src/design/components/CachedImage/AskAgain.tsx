import { useRecovery } from "@/core/load/useRecovery";

/** Retries a failed image. Only failed images mount this, so the others need no listeners. */
export function AskAgain({ ask }: { ask: () => void }) {
  useRecovery("failed", ask);
  return null;
}
