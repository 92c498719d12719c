import { type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { Animated, Easing, StyleSheet } from "react-native";

const DURATION = 300;

type ClosableViewProps = { isClosed: boolean; children: ReactNode; testID?: string };

/** A view that animates its height to zero when closed, so that the content below moves up. */
export function ClosableView({ isClosed, children, testID }: ClosableViewProps) {
  const height = useRef(0);
  const [shrinking, setShrinking] = useState<Animated.Value>();
  const [isGone, setGone] = useState(false);
  useLayoutEffect(() => {
    if (!isClosed) return;
    const value = new Animated.Value(height.current);
    setShrinking(value);
    const closing = Animated.timing(value, {
      toValue: 0,
      duration: DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    closing.start(({ finished }) => setGone(finished));
    return () => {
      closing.stop();
      setShrinking(undefined);
      setGone(false);
    };
  }, [isClosed]);
  return (
    <Animated.View
      testID={testID}
      onLayout={({ nativeEvent }) => {
        if (!shrinking) height.current = nativeEvent.layout.height;
      }}
      aria-hidden={isClosed}
      style={shrinking && [styles.closed, { height: shrinking }]}
    >
      {!isGone && children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  closed: { opacity: 0, overflow: "hidden", pointerEvents: "none" },
});
