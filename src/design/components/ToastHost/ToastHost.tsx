import { useEffect, useEffectEvent, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hasNativeDriver } from "@/platform/views/animation";
import { TopLayer } from "@/platform/views/topLayer";
import { Metrics } from "../../metrics";
import { shadow } from "../../shadow";
import { FontClass } from "../../theme/FontClass";
import { useTheme } from "../../theme/useTheme";
import { onToast } from "../../toast";
import { AboveKeyboard } from "../AboveKeyboard/AboveKeyboard";
import { StyledText } from "../StyledText/StyledText";

const SHOWN_FOR = 3000;
const FADE_DURATION = 200;

function Toast({ text, onEnd }: { text: string; onEnd: () => void }) {
  const { toasterHeader, cardBorder } = useTheme().mainTheme.colors;
  const [opacity] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: FADE_DURATION,
        isInteraction: false,
        useNativeDriver: hasNativeDriver,
      });
    const shown = Animated.sequence([fade(1), Animated.delay(SHOWN_FOR), fade(0)]);
    shown.start(({ finished }) => finished && end());
    return () => shown.stop();
  }, [opacity]);

  return (
    <Animated.View
      style={[styles.toast, { opacity, backgroundColor: toasterHeader, borderColor: cardBorder }]}
    >
      <StyledText fontClass={FontClass.UiToast}>{text}</StyledText>
    </Animated.View>
  );
}

/** Renders the messages of `showToast`. The app mounts one host on top of everything else. */
export function ToastHost() {
  const { bottom } = useSafeAreaInsets();
  const [message, setMessage] = useState({ number: 0, text: "" });
  const { number, text } = message;
  useEffect(
    () => onToast((next) => setMessage((last) => ({ number: last.number + 1, text: next }))),
    [],
  );

  // The toast's ARIA live region stays mounted, so that screen readers announce each new message.
  // On iOS, `TopLayer` announces it, and VoiceOver's focus would jump to a toast that it can reach.
  return (
    <TopLayer message={message}>
      {/* The offset keeps a toast clear of the tab bar and the mini player above it. */}
      <AboveKeyboard style={[styles.untouched, { bottom: bottom + Metrics.navBarHeight }]}>
        <View
          aria-live="polite"
          accessibilityElementsHidden
          collapsable={false}
          style={styles.region}
        >
          {text !== "" && (
            <Toast key={number} text={text} onEnd={() => setMessage({ number, text: "" })} />
          )}
        </View>
      </AboveKeyboard>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  untouched: { pointerEvents: "none" },
  region: {
    position: "absolute",
    bottom: Metrics.margins.small,
    left: 0,
    right: 0,
    alignItems: "center",
    paddingHorizontal: Metrics.baseMargin,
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
