import { type ReactNode, useRef, useState } from "react";
import { Animated, Easing, StyleSheet } from "react-native";

const DURATION = 300;

type ClosableViewProps = {
  onClose: () => void;
  /** Gets what closes the view. */
  children: (close: () => void) => ReactNode;
  testID?: string;
};

/** Once closed it is gone from sight, and what is below moves up. It never opens again. */
export function ClosableView({ onClose, children, testID }: ClosableViewProps) {
  const height = useRef(0);
  const [shrinking, setShrinking] = useState<Animated.Value>();
  const close = () => {
    const value = new Animated.Value(height.current);
    setShrinking(value);
    const easing = Easing.inOut(Easing.ease);
    Animated.timing(value, {
      toValue: 0,
      duration: DURATION,
      easing,
      useNativeDriver: false,
    }).start();
    onClose();
  };
  return (
    <Animated.View
      testID={testID}
      onLayout={({ nativeEvent }) => {
        if (!shrinking) height.current = nativeEvent.layout.height;
      }}
      aria-hidden={Boolean(shrinking)}
      style={shrinking && [styles.closed, { height: shrinking }]}
    >
      {children(close)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  closed: { opacity: 0, overflow: "hidden", pointerEvents: "none" },
});
