import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { StyledText } from "../components/StyledText/StyledText";
import { FontClass } from "../theme/FontClass";
import { useTheme } from "../theme/useTheme";

type SectionProps = { number: number; title: string; intro: string; children: ReactNode };

/** Renders one chapter of the design gallery. */
export function Section({ number, title, intro, children }: SectionProps) {
  const { separator, textPrimary } = useTheme().mainTheme.colors;
  return (
    <View id={`chapter-${number}`} style={[styles.section, { borderTopColor: separator }]}>
      <View style={styles.head}>
        <StyledText fontClass={FontClass.UiValueSmall} style={styles.number}>
          {number}
        </StyledText>
        <View style={styles.words}>
          <StyledText role="heading" aria-level={2} fontClass={FontClass.ContentH1}>
            {title}
          </StyledText>
          <StyledText
            fontClass={FontClass.ContentArticleDetailBody}
            color={textPrimary}
            style={styles.intro}
          >
            {intro}
          </StyledText>
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 32, paddingBottom: 56, borderTopWidth: 1 },
  head: { flexDirection: "row", marginBottom: 32 },
  number: { width: 40, paddingTop: 6 },
  words: { flex: 1, maxWidth: 560 },
  intro: { marginTop: 8 },
});
