import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** Returns whether the reader has turned on the system's reduced motion setting. */
export function useReducedMotion(): boolean {
  const [isReduced, setReduced] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => undefined);
    const change = AccessibilityInfo.addEventListener("reduceMotionChanged", setReduced);
    return () => change.remove();
  }, []);
  return isReduced;
}
