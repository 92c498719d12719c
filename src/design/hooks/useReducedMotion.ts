import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** Whether the reader has asked the system for less movement. */
export function useReducedMotion(): boolean {
  const [isReduced, setReduced] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => undefined);
    const change = AccessibilityInfo.addEventListener("reduceMotionChanged", setReduced);
    return () => change.remove();
  }, []);
  return isReduced;
}
