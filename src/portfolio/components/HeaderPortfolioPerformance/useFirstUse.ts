import { useEffect, useState } from "react";
import { keyValueStore } from "@/platform/storage/keyValueStore";

const KEY = "HEADER_PORTFOLIO_TOOLTIP";
const SEEN = "SEEN";

/**
 * Tracks whether the tooltip about the portfolio gain in the header still has to be shown. It is
 * shown once per installation.
 */
export function useFirstUse() {
  const [isFirstUse, setFirstUse] = useState(false);
  useEffect(() => {
    let isGone = false;
    keyValueStore.get(KEY).then(
      (value) => {
        if (!isGone) setFirstUse(value !== SEEN);
      },
      () => undefined,
    );
    return () => {
      isGone = true;
    };
  }, []);
  const endFirstUse = () => {
    setFirstUse(false);
    // If saving the "seen" flag fails, the portfolio gain's tooltip is simply shown again next
    // time.
    keyValueStore.set(KEY, SEEN).catch(() => undefined);
  };
  return { isFirstUse, endFirstUse };
}
