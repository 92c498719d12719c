import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";

type SkeletonRowProps = { imageWidth: number; children?: ReactNode };

/** The placeholder for an article row with a thumbnail. Children are rendered after the text. */
export function SkeletonRow({ imageWidth, children }: SkeletonRowProps) {
  const { skeletonColor } = useTheme().mainTheme.colors;
  const image = { width: imageWidth, height: 0.75 * imageWidth, backgroundColor: skeletonColor };
  return (
    <View style={styles.row}>
      <View style={image} />
      <View style={styles.lines}>
        <SkeletonLine width="100%" style={styles.line} />
        <SkeletonLine width="100%" style={styles.line} />
        <SkeletonLine width="20%" style={styles.line} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Metrics.baseMargin, padding: Metrics.baseMargin },
  lines: { flex: 1 },
  line: { marginHorizontal: 0 },
});
