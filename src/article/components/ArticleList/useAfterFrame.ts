import { useEffect, useState } from "react";
import { afterInteractions } from "@/platform/system/interactions";

/** True once the frame is drawn in which the condition came to hold. */
export function useAfterFrame(condition: boolean): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (condition) return afterInteractions(() => setDrawn(true));
  }, [condition]);
  return condition && isDrawn;
}
