import { useRecovery } from "@/core/load/useRecovery";

/** Retries a failed image. Only failed images mount this, so the others need no listeners. */
export function ImageRecovery({ retry }: { retry: () => void }) {
  useRecovery("failed", retry);
  return null;
}
