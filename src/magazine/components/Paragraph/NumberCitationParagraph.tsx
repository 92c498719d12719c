import { StyleSheet, View } from "react-native";
import type { NumberCitation } from "@/content/model/article/Embedded";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { fitWords, keepDigitsTogether, LetterWidth } from "@/design/theme/fitWords";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { mireloColors } from "@/design/theme/mireloColors";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import { MireloFrame } from "./MireloFrame";

/** A highlighted number with its explanation, on a dark background. */
export function NumberCitationParagraph({ citation }: { citation: NumberCitation }) {
  const { mireloTheme } = useTheme();
  const { inset4, separator } = mireloTheme.colors;
  const { number, title, content } = citation;
  const figure = keepDigitsTogether(number);
  const size = fitWords(figure, mireloTextStyles(mireloTheme).letter3, ROOM, LetterWidth.regular);
  return (
    <MireloFrame role="figure">
      <View style={[styles.box, { backgroundColor: inset4, borderColor: separator }]}>
        <MireloText fontClass={MireloFontClass.Letter3} style={[styles.text, size]}>
          {figure}
        </MireloText>
        {title && (
          <MireloText fontClass={MireloFontClass.Caps4} style={[styles.text, styles.title]}>
            {title}
          </MireloText>
        )}
        {content && (
          <MireloText fontClass={MireloFontClass.Body3} style={styles.text}>
            {content}
          </MireloText>
        )}
      </View>
    </MireloFrame>
  );
}

const { large, small } = Metrics.margins;
const ROOM = Metrics.safeTabletWidth - 2 * (Metrics.phoneContentMargin + large);

const styles = StyleSheet.create({
  // The border keeps the dark box around a highlighted number visible on a dark page.
  box: { padding: large, borderWidth: 1 },
  text: { color: mireloColors.white },
  title: {
    marginBottom: small,
    paddingBottom: small,
    borderBottomWidth: 1,
    borderBottomColor: mireloColors.white,
  },
});
