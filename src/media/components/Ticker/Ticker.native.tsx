import { useEffect, useState } from "react";
import { Animated, Easing, ScrollView } from "react-native";
import { StyledText, type StyledTextProps } from "@/design/components/StyledText/StyledText";
import { REST, SPEED, useTicks } from "./useTicks";

type TickerProps = Omit<StyledTextProps, "children" | "ref"> & { children?: string };

/**
 * Renders a line of text that moves back and forth if it does not fit. Text that may not move wraps
 * instead.
 */
export function Ticker({ children, ...rest }: TickerProps) {
  const ticks = useTicks();
  const [box, setBox] = useState(0);
  const [line, setLine] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const hidden = ticks && box ? Math.max(line - box, 0) : 0;

  useEffect(() => {
    if (!hidden) return;
    const moveTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        delay: REST,
        duration: (hidden / SPEED) * 1000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: true,
      });
    const movement = Animated.loop(Animated.sequence([moveTo(-hidden), moveTo(0)]));
    movement.start();
    return () => {
      movement.stop();
      offset.setValue(0);
    };
  }, [hidden, offset]);

  if (!ticks)
    return (
      <StyledText {...rest} selectable={false}>
        {children}
      </StyledText>
    );
  // React Native lets a line of text be wider than its container only inside a ScrollView.
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setBox(nativeEvent.layout.width)}
      style={{ flexGrow: 0 }}
    >
      <Animated.View
        onLayout={({ nativeEvent }) => setLine(nativeEvent.layout.width)}
        style={{ transform: [{ translateX: offset }] }}
      >
        <StyledText {...rest} selectable={false} numberOfLines={1}>
          {children}
        </StyledText>
      </Animated.View>
    </ScrollView>
  );
}
