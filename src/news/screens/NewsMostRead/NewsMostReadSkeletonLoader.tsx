import { StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";
import { MostReadHeader } from "./MostReadHeader";
import { Rank } from "./Rank";

const RANKS = Array.from({ length: 15 }, (_, index) => index + 1);

export function NewsMostReadSkeletonLoader() {
  const { screen, skeletonColor } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.page, { backgroundColor: screen }]}>
      <MostReadHeader />
      {RANKS.map((rank) => (
        <View key={rank} style={styles.row}>
          <View style={[styles.image, { backgroundColor: skeletonColor }]} />
          <View style={styles.lines}>
            <SkeletonLine width="100%" style={styles.line} />
            <SkeletonLine width="100%" style={styles.line} />
            <SkeletonLine width="20%" style={styles.line} />
          </View>
          <Rank value={rank} />
        </View>
      ))}
    </View>
  );
}

const { baseMargin, safeTabletWidth } = Metrics;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  row: { flexDirection: "row", gap: baseMargin, padding: baseMargin },
  image: { width: safeTabletWidth / 5, height: (0.75 * safeTabletWidth) / 5 },
  lines: { flex: 1 },
  line: { marginHorizontal: 0 },
});
