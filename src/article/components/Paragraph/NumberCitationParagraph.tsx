import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { NumberCitation } from "@/content/model/article/Embedded";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { fitWords, keepDigitsTogether, LetterWidth } from "@/design/theme/fitWords";
import { Fonts } from "@/design/theme/fonts";

const { base, xsmall } = Metrics.margins;
const ROOM = Metrics.safeTabletWidth - 2 * Metrics.phoneContentMargin;

type NumberCitationParagraphProps = {
  citation: NumberCitation & { color: string };
  selectable?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** An article paragraph that shows a highlighted figure with its explanation. */
export function NumberCitationParagraph({
  citation: { number, title, content, color },
  selectable,
  style,
}: NumberCitationParagraphProps) {
  const figure = keepDigitsTogether(number);
  const size = fitWords(figure, styles.number, ROOM, LetterWidth.regular);
  return (
    <View style={[styles.box, style]} role="figure">
      <StyledText selectable={selectable} color={color} style={[styles.number, size]}>
        {figure}
      </StyledText>
      {title && (
        <StyledText selectable={selectable} color={color} style={styles.title}>
          {title}
        </StyledText>
      )}
      <StyledText fontClass={FontClass.UiH2} selectable={selectable} style={styles.content}>
        {content}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: Metrics.phoneContentMargin,
    marginBottom: base,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.lightgrayTransparent,
  },
  number: { marginVertical: base, fontFamily: Fonts.type.textSans.bold, fontSize: 40 },
  title: {
    marginBottom: xsmall,
    fontFamily: Fonts.type.serifHeadline.bold,
    fontSize: Fonts.size.h3,
    lineHeight: Fonts.lineHeight.h3,
    textTransform: "uppercase",
  },
  content: { marginBottom: base },
});
