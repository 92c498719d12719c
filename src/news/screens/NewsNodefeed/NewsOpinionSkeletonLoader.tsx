import { StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";

const { baseMargin } = Metrics;
const ROWS = ["a", "b", "c", "d", "e", "f", "g", "h"];

export function NewsOpinionSkeletonLoader() {
  const { screen } = useTheme().mainTheme.colors;
  const { column } = useColumnWidth();
  return (
    <View style={{ width: column, backgroundColor: screen }}>
      <Opinion isLead />
      {ROWS.map((key) => (
        <Opinion key={key} />
      ))}
    </View>
  );
}

function Opinion({ isLead = false }) {
  const { skeletonColor } = useTheme().mainTheme.colors;
  const height = isLead ? 20 : undefined;
  const size = isLead ? 62 : 72;
  const portrait = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={styles.row}>
      <SkeletonLine width="20%" style={styles.line} />
      <SkeletonLine width="80%" height={height} style={styles.line} />
      <SkeletonLine width="80%" height={height} style={styles.line} />
      {isLead && <SkeletonLine width="60%" height={height} style={styles.line} />}
      <SkeletonLine width="35%" height={10} style={[styles.line, styles.author]} />
      <SkeletonLine width="50%" height={10} style={styles.line} />
      <View style={[styles.portrait, portrait, { backgroundColor: skeletonColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: baseMargin },
  line: { marginHorizontal: 0 },
  author: { marginTop: baseMargin },
  portrait: { position: "absolute", right: baseMargin, bottom: baseMargin },
});
