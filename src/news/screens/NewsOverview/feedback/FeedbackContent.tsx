import { StyleSheet, View } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { Touchable } from "@/platform/views/touchable";

type FeedbackContentProps = {
  title: string;
  subTitle: string;
  buttons: readonly (readonly [text: string, onPress: () => void, href?: string])[];
};

export function FeedbackContent({ title, subTitle, buttons }: FeedbackContentProps) {
  const { separator } = useTheme().mainTheme.colors;
  const line = { borderColor: separator };
  return (
    <View style={styles.content}>
      <StyledText fontClass={FontClass.UiCell1} role="heading" style={styles.title}>
        {title}
      </StyledText>
      <StyledText fontClass={FontClass.UiBody2} style={[styles.text, styles.subTitle]}>
        {subTitle}
      </StyledText>
      {buttons.map(([text, onPress, href], position) => (
        <Touchable
          key={text}
          role="button"
          href={href}
          onPress={onPress}
          style={[styles.button, line, position === buttons.length - 1 && styles.last]}
        >
          <StyledText fontClass={FontClass.UiCell1} selectable={false} style={styles.text}>
            {text}
          </StyledText>
        </Touchable>
      ))}
    </View>
  );
}

const { base, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  // The top margin leaves room for the feedback dialog's close button.
  content: { marginTop: 26 },
  // The margins keep the feedback dialog's title clear of its close button at any text size.
  title: { textAlign: "center", marginHorizontal: 48 },
  text: { textAlign: "center", marginHorizontal: base },
  subTitle: { marginTop: xsmall, marginBottom: base },
  button: { paddingVertical: base, borderTopWidth: 1 },
  last: { borderBottomWidth: 1 },
});
