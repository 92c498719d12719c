import { useState } from "react";
import { Animated, type GestureResponderEvent, StyleSheet } from "react-native";
import { useIsRunning } from "@/core/useActionStatus";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isDoublePress } from "@/design/isDoublePress";
import { Metrics } from "@/design/metrics";
import { TestIds } from "@/design/testIds/kit";
import { spoken } from "@/design/texts/spoken";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { passFocus } from "@/platform/browser/focus";
import { hasNativeDriver } from "@/platform/views/animation";
import { Touchable } from "@/platform/views/touchable";
import { keywordDelete } from "../../state/keywords";

const FADE = 100;
const ids = TestIds.keywords;

type KeywordRowProps = { word: string; index: number; onRemove: (word: string) => void };

/** A keyword's row is hidden while it is being removed, and reappears if the removal fails. */
export function KeywordRow({ word, index, onRemove }: KeywordRowProps) {
  const { separator, icon } = useTheme().mainTheme.colors;
  const [opacity] = useState(() => new Animated.Value(1));
  const isGoing = useIsRunning(keywordDelete(word));
  const remove = (event: GestureResponderEvent) => {
    if (isDoublePress(event)) return;
    passFocus(spoken("unfollow"));
    Animated.timing(opacity, {
      toValue: 0,
      duration: FADE,
      useNativeDriver: hasNativeDriver,
    }).start(({ finished }) => {
      // Pressing the remove button twice interrupts the first fade-out animation. The interrupted
      // animation is ignored, so that the keyword is removed only once.
      if (!finished) return;
      onRemove(word);
      opacity.setValue(1);
    });
  };
  return (
    <Animated.View
      aria-hidden={isGoing}
      style={[styles.row, { borderColor: separator, opacity: isGoing ? 0 : opacity }]}
    >
      <StyledText fontClass={FontClass.UiCell1} style={styles.word} testID={ids.word + index}>
        {word}
      </StyledText>
      <Touchable
        role="button"
        aria-label={`${spoken("unfollow")}: ${word}`}
        disabled={isGoing}
        onPress={remove}
        pressedOpacity={0.5}
        style={styles.button}
        testID={ids.removeButton + index}
      >
        <Icon name={Icons.MinusCircle} size={Metrics.icons.medium} color={icon} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: Metrics.baseMargin,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  word: { flex: 1, minWidth: 0, paddingVertical: Metrics.baseMargin },
  button: { padding: Metrics.margins.small, marginRight: -Metrics.margins.small },
});
