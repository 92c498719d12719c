import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { hasNativeDriver } from "@/platform/views/animation";
import { useReducedMotion } from "./useReducedMotion";

/** Returns an opacity that fades to `low` and back for ever, or rests with reduced motion. */
export function usePulse(low: number, fadeMs: number): Animated.Value {
  const isReduced = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isReduced) return undefined;
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: fadeMs,
        isInteraction: false,
        useNativeDriver: hasNativeDriver,
      });
    const pulse = Animated.loop(Animated.sequence([fade(low), fade(1)]));
    pulse.start();
    return () => {
      pulse.stop();
      opacity.setValue(1);
    };
  }, [opacity, low, fadeMs, isReduced]);
  return opacity;
}
