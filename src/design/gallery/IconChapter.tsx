import { StyleSheet, View } from "react-native";
import { Icon } from "../components/Icon/Icon";
import { StyledText } from "../components/StyledText/StyledText";
import { FontClass } from "../theme/FontClass";
import { Icons } from "../theme/icons";
import { useTheme } from "../theme/useTheme";
import { Section } from "./Section";

export function IconChapter({ number }: { number: number }) {
  const { primaryIcon } = useTheme().mainTheme.colors;
  return (
    <Section
      number={number}
      title="Icons"
      intro="One font, one hand. Each glyph is drawn at 28 points; screens name it by the word below."
    >
      <View style={styles.grid}>
        {Object.entries(Icons).map(([name, glyph]) => (
          <View key={name} style={styles.cell}>
            <Icon name={glyph} size={28} color={primaryIcon} />
            <StyledText fontClass={FontClass.UiDate} style={styles.name}>
              {name}
            </StyledText>
          </View>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 24 },
  cell: { width: 104, alignItems: "center" },
  name: { marginTop: 8, textAlign: "center" },
});
