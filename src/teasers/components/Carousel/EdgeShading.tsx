import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useTheme } from "@/design/theme/useTheme";
import { Gradient } from "@/platform/views/gradient";

type EdgeShadingProps = { edge: "left" | "right"; style?: StyleProp<ViewStyle> };

/** A gradient that fades out one edge of a row of cards, to show that more cards follow. */
export function EdgeShading({ edge, style }: EdgeShadingProps) {
  const { gradient, gradient09, gradient06, gradient00 } = useTheme().mainTheme.colors;
  const colors = [gradient, gradient09, gradient06, gradient00] as const;
  const isLeft = edge === "left";
  return (
    <Gradient
      colors={isLeft ? colors : [gradient00, gradient06, gradient09, gradient]}
      isAcross
      style={[styles.edge, isLeft ? styles.left : styles.right, style]}
    />
  );
}

const styles = StyleSheet.create({
  edge: { position: "absolute", top: 0, bottom: 0, pointerEvents: "none" },
  left: { left: 0, width: 35 },
  right: { right: -1, width: 50 },
});
