import { useEffect, useState } from "react";
import { keyValueStore } from "@/platform/storage/keyValueStore";

const KEY = "HEADER_PORTFOLIO_TOOLTIP";
const SEEN = "SEEN";

/** Whether the reader has yet to be told about the chip, once for each installation. */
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
    // What cannot be written is told again next time.
    keyValueStore.set(KEY, SEEN).catch(() => undefined);
  };
  return { isFirstUse, endFirstUse };
}
