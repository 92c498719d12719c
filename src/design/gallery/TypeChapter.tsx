import { StyleSheet, View } from "react-native";
import { MireloText } from "../components/MireloText/MireloText";
import { StyledText } from "../components/StyledText/StyledText";
import { getLanguage, Language } from "../texts/i18n";
import { Colors } from "../theme/colors";
import { FontClass } from "../theme/FontClass";
import { MireloFontClass } from "../theme/MireloFontClass";
import { mireloTextStyles } from "../theme/mireloTextStyles";
import { crvTextStyles } from "../theme/textStyles";
import { useTheme } from "../theme/useTheme";
import { Section } from "./Section";

const SPECIMEN = {
  [Language.DUTCH]: "Beurs klimt 1,24% naar 4.215,07",
  [Language.FRENCH]: "La bourse gagne 1,24% à 4.215,07",
};

/** Text in these light colours needs a dark background in the design system gallery. */
const LIGHT_TEXTS: unknown[] = [Colors.white, Colors.gray_05];

export function TypeChapter({ number }: { number: number }) {
  const { mainTheme, mireloTheme } = useTheme();
  const { background, textBlack, separator } = mainTheme.colors;
  const sheet = crvTextStyles(mainTheme);
  const magazineSheet = mireloTextStyles(mireloTheme);
  const magazine = Object.entries(MireloFontClass).filter(([, name]) => name in magazineSheet);
  return (
    <Section
      number={number}
      title="Type"
      intro="Every text class, set in its own face, size and colour. White classes stand on the bar that they are made for."
    >
      {Object.entries(FontClass).map(([name, fontClass]) => {
        const { fontFamily = "", fontSize, lineHeight, color } = sheet[fontClass];
        const face = String(fontFamily).split(",")[0];
        const isLight = LIGHT_TEXTS.includes(color);
        return (
          <View key={name} style={[styles.row, { borderTopColor: separator }]}>
            <View style={styles.facts}>
              <StyledText fontClass={FontClass.UiCell2}>{name}</StyledText>
              <StyledText fontClass={FontClass.UiCell4}>
                {`${face} ${fontSize}${lineHeight ? `/${lineHeight}` : ""}`}
              </StyledText>
            </View>
            <View style={[styles.stage, isLight && { backgroundColor: background }]}>
              <StyledText fontClass={fontClass} color={color ? undefined : textBlack}>
                {SPECIMEN[getLanguage()]}
              </StyledText>
            </View>
          </View>
        );
      })}
      {magazine.map(([name, fontClass]) => (
        <View key={name} style={[styles.row, { borderTopColor: separator }]}>
          <View style={styles.facts}>
            <StyledText fontClass={FontClass.UiCell2}>{`Mirelo ${name}`}</StyledText>
          </View>
          <View style={[styles.stage, { backgroundColor: mireloTheme.colors.screen }]}>
            <MireloText fontClass={fontClass}>Weekend</MireloText>
          </View>
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 24,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  facts: { flexBasis: 240 },
  stage: { flexGrow: 1, flexShrink: 1, flexBasis: 300, padding: 8, overflow: "hidden" },
});
