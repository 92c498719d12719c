import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hasNativeDriver } from "@/platform/views/animation";
import { Metrics } from "../../metrics";
import { shadow } from "../../shadow";
import { FontClass } from "../../theme/FontClass";
import { useTheme } from "../../theme/useTheme";
import { onToast } from "../../toast";
import { StyledText } from "../StyledText/StyledText";

const SHOWN_FOR = 3000;
const FADE_DURATION = 200;
/** This offset keeps a toast clear of the tab bar and the mini player above it. */
const FOOT_HEIGHT = Metrics.navBarHeight + Metrics.margins.small;

/** Renders the messages of `showToast`. The app mounts one host on top of everything else. */
export function ToastHost() {
  const { toasterHeader, cardBorder } = useTheme().mainTheme.colors;
  const { bottom } = useSafeAreaInsets();
  const [text, setText] = useState("");
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: FADE_DURATION,
        isInteraction: false,
        useNativeDriver: hasNativeDriver,
      });
    let shown: Animated.CompositeAnimation | undefined;
    return onToast((message) => {
      // The previous toast's animation is stopped, or its fade-out would hide the new toast.
      shown?.stop();
      setText(message);
      shown = Animated.sequence([fade(1), Animated.delay(SHOWN_FOR), fade(0)]);
      shown.start(({ finished }) => {
        if (finished) setText("");
      });
    });
  }, [opacity]);

  // The toast's ARIA live region stays mounted, so that screen readers announce each new message.
  return (
    <View aria-live="polite" style={[styles.region, { bottom: bottom + FOOT_HEIGHT }]}>
      {text !== "" && (
        <Animated.View
          style={[
            styles.toast,
            { opacity, backgroundColor: toasterHeader, borderColor: cardBorder },
          ]}
        >
          <StyledText fontClass={FontClass.UiToast}>{text}</StyledText>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  region: {
    position: "absolute",
    left: 0,
    right: 0,
    alignItems: "center",
    paddingHorizontal: Metrics.baseMargin,
    pointerEvents: "none",
  },
  toast: {
    ...shadow,
    maxWidth: Metrics.safeTabletWidth,
    paddingHorizontal: Metrics.margins.medium,
    paddingVertical: Metrics.margins.small,
    borderWidth: 1,
    borderRadius: Metrics.card.borderRadiusLarge,
  },
});
