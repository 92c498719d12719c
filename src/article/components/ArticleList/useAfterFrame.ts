import { useEffect, useState } from "react";
import { afterInteractions } from "@/platform/system/interactions";

/** Returns true one rendered frame after the condition has become true. */
export function useAfterFrame(condition: boolean): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (condition) return afterInteractions(() => setDrawn(true));
  }, [condition]);
  return condition && isDrawn;
}
