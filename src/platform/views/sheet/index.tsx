import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from "react-native";
import { hasNativeDriver } from "../animation";
import { Overlay } from "../overlay";
import { Touchable } from "../touchable";
import { draggable } from "./draggable";
import { startsInScroller } from "./startsInScroller";

export const SHEET_ANIMATION_DURATION = 300;

type SheetProps = {
  isVisible: boolean;
  /**
   * Called when the reader dismisses the bottom sheet with a backdrop press, the back button, the
   * Escape key or a downward swipe, and when a link opens another screen. Without it, the sheet
   * stays until the reader has made a choice.
   */
  onRequestClose?: () => void;
  /** Whether a press beside the bottom sheet does nothing, instead of closing it. */
  ignoresBackdrop?: boolean;
  /** Called when the bottom sheet's closing animation has ended. */
  onHidden?: () => void;
  backdropOpacity?: number;
  /** The bottom sheet's label for screen readers. */
  label: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const animate = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: SHEET_ANIMATION_DURATION,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: hasNativeDriver,
  });

/** The modal bottom sheet component that all bottom sheets in the app are built on. */
export function Sheet({
  isVisible,
  onRequestClose,
  ignoresBackdrop,
  onHidden,
  backdropOpacity = 0.5,
  label,
  testID,
  style,
  children,
}: SheetProps) {
  const window = useWindowDimensions();
  const [isMounted, setMounted] = useState(isVisible);
  const [hasEntered, setEntered] = useState(false);
  const [height, setHeight] = useState(window.height);
  const [progress] = useState(() => new Animated.Value(0));
  const [drag] = useState(() => new Animated.Value(0));
  const tellHidden = useEffectEvent(() => onHidden?.());

  if (isVisible && !isMounted) setMounted(true);

  useEffect(() => {
    if (!isMounted) return;
    const animation = animate(progress, isVisible ? 1 : 0);
    animation.start(({ finished }) => {
      setEntered(isVisible);
      if (!finished || isVisible) return;
      setMounted(false);
      tellHidden();
    });
    return () => animation.stop();
  }, [isMounted, isVisible, progress]);

  const dragging = draggable({
    isOpen: true,
    isModal: true,
    way: height,
    onMove: (dy) => drag.setValue(Math.max(0, dy)),
    onEnd: (isClosed) => {
      animate(drag, 0).start();
      if (isClosed) onRequestClose?.();
    },
  });

  if (!isMounted) return null;

  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Overlay
      transparent
      isOpen={isVisible}
      animationType="none"
      aria-label={label}
      onRequestClose={onRequestClose}
    >
      <Animated.View
        style={[styles.backdrop, { opacity: Animated.multiply(progress, backdropOpacity) }]}
      />
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <Animated.View
          {...dragging}
          // On devices, a Modal keeps each touch that nobody inside it wants from the start.
          onStartShouldSetResponder={({ target }) =>
            Platform.OS !== "web" && !startsInScroller(target, true)
          }
          testID={testID}
          onAccessibilityEscape={onRequestClose}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[
            styles.sheet,
            style,
            { transform: [{ translateY: Animated.add(slide, drag) }] },
            // A finger on a button that still slides in would come up on the button below it.
            !hasEntered && styles.sliding,
          ]}
        >
          {children}
        </Animated.View>
        {/* The backdrop is rendered after the sheet, so that the sheet gets the focus first. */}
        <Touchable
          role="none"
          style={StyleSheet.absoluteFill}
          onPress={ignoresBackdrop ? undefined : onRequestClose}
        />
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: "absolute", inset: 0, backgroundColor: "#000000" },
  window: { flex: 1, justifyContent: "flex-end", alignItems: "center" },
  sheet: { width: "100%", maxHeight: "92%", zIndex: 1 },
  // The sheet itself still takes the presses, which would otherwise reach the backdrop and close it.
  sliding: { pointerEvents: "box-only" },
});
