import { type ReactNode, useEffect, useState } from "react";
import { Animated } from "react-native";
import { FADE } from "./fade";

const fade = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, {
    toValue,
    duration: FADE,
    isInteraction: false,
    useNativeDriver: true,
  });

/** Fades its children in and out once. */
export function FadingView({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.sequence([fade(opacity, 1), fade(opacity, 0)]);
    animation.start();
    return () => animation.stop();
  }, [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
