import { useRef, useState } from "react";
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  Text,
  View,
} from "react-native";
import { Touchable } from "../touchable";

/**
 * The distance that the reader must pull a list down to refresh it, and how much the spinner lags
 * behind the finger.
 */
const PULL_REFRESHES_FROM = 64;
const RESISTANCE = 0.5;
const BADGE_SIZE = 40;

/**
 * Adds pull-to-refresh to the scroll view that it wraps. Keyboard users get a refresh button
 * instead, which is visible only while it has the focus.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  tintColor,
  accessibilityLabel,
  children,
}: RefreshControlProps) {
  const [pull, setPull] = useState(0);
  const [isButtonShown, setButtonShown] = useState(false);
  const start = useRef<number>(undefined);
  const frame = useRef<View>(null);

  const touchStarts = ({ nativeEvent }: GestureResponderEvent) => {
    const element = frame.current as unknown as HTMLElement | null;
    // React also reports touches on an overlay that a row of the list has opened.
    const isInside = element?.contains(nativeEvent.target as unknown as Node);
    const isAtTop = (element?.firstElementChild?.scrollTop ?? 0) <= 0;
    const canPull = onRefresh && !refreshing && isInside && isAtTop;
    start.current = canPull ? nativeEvent.touches[0].pageY : undefined;
  };
  const touchMoves = ({ nativeEvent }: GestureResponderEvent) => {
    if (start.current === undefined) return;
    setPull(Math.max(0, (nativeEvent.touches[0].pageY - start.current) * RESISTANCE));
  };
  const touchEnds = () => {
    if (pull >= PULL_REFRESHES_FROM) onRefresh?.();
    start.current = undefined;
    setPull(0);
  };

  const offset = refreshing ? PULL_REFRESHES_FROM : Math.min(pull, PULL_REFRESHES_FROM * 1.5);
  return (
    <View style={styles.frame}>
      {onRefresh && (
        <Touchable
          role="button"
          onPress={onRefresh}
          onFocus={() => setButtonShown(true)}
          onBlur={() => setButtonShown(false)}
          style={[styles.button, !isButtonShown && styles.hidden]}
        >
          <Text style={styles.buttonText}>{accessibilityLabel}</Text>
        </Touchable>
      )}
      <View
        ref={frame}
        style={styles.frame}
        onTouchStart={touchStarts}
        onTouchMove={touchMoves}
        onTouchEnd={touchEnds}
        onTouchCancel={() => setPull(0)}
      >
        {children}
      </View>
      {offset > 0 && (
        <View
          aria-hidden={!refreshing}
          style={[
            styles.badge,
            {
              opacity: offset / PULL_REFRESHES_FROM,
              transform: [{ translateY: offset - BADGE_SIZE }],
            },
          ]}
        >
          <ActivityIndicator
            color={tintColor}
            animating={refreshing}
            hidesWhenStopped={false}
            aria-label={accessibilityLabel}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 0 },
  button: {
    position: "absolute",
    top: 8,
    alignSelf: "center",
    zIndex: 2,
    minHeight: 40,
    justifyContent: "center",
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: "#000000",
  },
  buttonText: { color: "#FFFFFF", fontSize: 16 },
  hidden: { opacity: 0, pointerEvents: "none" },
  badge: {
    position: "absolute",
    top: 0,
    alignSelf: "center",
    zIndex: 1,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    justifyContent: "center",
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: "rgba(128, 128, 128, 0.25)",
    pointerEvents: "none",
  },
});
