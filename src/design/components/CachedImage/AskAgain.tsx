import { useOnReturn } from "@/core/useOnReturn";

/** Stands for what has failed. Hundreds of pictures are on a page: those that came listen to nothing. */
export function AskAgain({ ask }: { ask: () => void }) {
  useOnReturn(ask);
  return null;
}
