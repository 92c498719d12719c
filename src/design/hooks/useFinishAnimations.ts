import { useEffect, useEffectEvent, useState } from "react";
import { afterInteractions } from "@/platform/system/interactions";

/** Returns true once the interactions and animations that were running at mount have finished. */
export function useFinishAnimations(callback?: () => void): boolean {
  const [isFinished, setFinished] = useState(false);
  const finish = useEffectEvent(() => {
    callback?.();
    setFinished(true);
  });
  useEffect(() => afterInteractions(() => finish()), []);
  return isFinished;
}
