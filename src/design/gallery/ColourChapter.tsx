import { StyleSheet, View } from "react-native";
import { StyledText } from "../components/StyledText/StyledText";
import { FontClass } from "../theme/FontClass";
import { useTheme } from "../theme/useTheme";
import { Section } from "./Section";

type Swatch = { name: string; color: string };

/** Flattens nested colours and gradients into one list of named swatches. */
function swatches(node: object, path = ""): Swatch[] {
  return Object.entries(node).flatMap(([key, value]) =>
    typeof value === "string"
      ? [{ name: path + key, color: value }]
      : swatches(value, `${path}${key}.`),
  );
}

function Swatches({ title, colors }: { title?: string; colors: object }) {
  const { separator } = useTheme().mainTheme.colors;
  return (
    <>
      {title && (
        <StyledText
          role="heading"
          aria-level={3}
          fontClass={FontClass.ContentH3}
          style={styles.title}
        >
          {title}
        </StyledText>
      )}
      <View style={styles.grid}>
        {swatches(colors).map(({ name, color }) => (
          <View key={name} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor: color, borderColor: separator }]} />
            <StyledText fontClass={FontClass.UiCell3}>{name}</StyledText>
            <StyledText fontClass={FontClass.UiDate}>{color}</StyledText>
          </View>
        ))}
      </View>
    </>
  );
}

export function ColourChapter({ number }: { number: number }) {
  const { mainTheme, mireloTheme } = useTheme();
  const { text, ...colors } = mainTheme.colors;
  return (
    <Section
      number={number}
      title="Colour"
      intro="The brand's set in the chosen scheme: surfaces and marks first, then the text classes, then the weekend magazine's own palette."
    >
      <Swatches colors={colors} />
      <Swatches title="Text" colors={text} />
      <Swatches title="Magazine" colors={mireloTheme.colors} />
    </Section>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: 16 },
  swatch: { width: 148 },
  color: { height: 56, marginBottom: 6, borderWidth: 1 },
  title: { marginTop: 40, marginBottom: 16 },
});
