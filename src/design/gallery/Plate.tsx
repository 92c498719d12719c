import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { StyledText } from "../components/StyledText/StyledText";
import { FontClass } from "../theme/FontClass";
import { useTheme } from "../theme/useTheme";

type PlateProps = { name: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Renders one example in the design gallery, with its name below it. */
export function Plate({ name, style, children }: PlateProps) {
  const { separator } = useTheme().mainTheme.colors;
  return (
    <View style={styles.plate}>
      <View style={[styles.stage, { borderColor: separator }, style]}>{children}</View>
      <StyledText fontClass={FontClass.UiCell4} style={styles.name}>
        {name}
      </StyledText>
    </View>
  );
}

/** Lays out gallery examples in rows that wrap. */
export function Plates({ children }: { children: ReactNode }) {
  return <View style={styles.plates}>{children}</View>;
}

const styles = StyleSheet.create({
  plates: { flexDirection: "row", flexWrap: "wrap", gap: 24 },
  plate: { flexGrow: 1, flexBasis: 290, maxWidth: 342 },
  stage: { flexGrow: 1, justifyContent: "center", padding: 16, borderWidth: 1 },
  name: { marginTop: 8 },
});
