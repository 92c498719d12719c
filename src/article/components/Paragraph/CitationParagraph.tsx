import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { Citation } from "@/content/model/article/Embedded";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Fonts } from "@/design/theme/fonts";
import { useTheme } from "@/design/theme/useTheme";

const { base, small, xsmall } = Metrics.margins;
const MIN_HEIGHT = 2 * base + Fonts.size.regular;
const TAIL_SIZE = 1.5 * Fonts.lineHeight.regular;

type CitationParagraphProps = {
  citation: Citation;
  selectable?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A quotation in a speech bubble that points at the speaker's name. */
export function CitationParagraph({ citation, selectable, style }: CitationParagraphProps) {
  const { primaryBackground } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.box, style]} role="figure">
      <View style={[styles.bubble, { backgroundColor: primaryBackground }]}>
        <StyledText selectable={selectable} style={styles.quote}>
          {citation.content}
        </StyledText>
      </View>
      <View style={styles.source}>
        <View style={[styles.tail, { borderTopColor: primaryBackground }]} />
        <View style={styles.names}>
          <StyledText fontClass={FontClass.UiCell1} selectable={selectable} style={styles.name}>
            {citation.author}
          </StyledText>
          <StyledText fontClass={FontClass.UiCell1b} selectable={selectable} style={styles.name}>
            {citation.function}
          </StyledText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: Metrics.phoneContentMargin, marginTop: small, marginBottom: base },
  bubble: { minHeight: MIN_HEIGHT, borderRadius: 2 },
  quote: {
    margin: base,
    color: Colors.white,
    fontFamily: Fonts.type.serifText.regular,
    fontSize: 20,
    lineHeight: 24,
  },
  // The tail of a quotation's speech bubble overlaps the bubble by one point, so no gap shows.
  source: { flexDirection: "row", marginTop: -1, marginLeft: TAIL_SIZE / 2 },
  tail: {
    width: 0,
    height: 0,
    borderTopWidth: TAIL_SIZE,
    borderLeftWidth: TAIL_SIZE,
    borderLeftColor: Colors.transparent,
  },
  names: { flex: 1, marginLeft: xsmall, marginVertical: xsmall },
  name: { textTransform: "uppercase" },
});
