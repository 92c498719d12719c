import { StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { isTablet } from "@/design/device";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";
import { SkeletonRow } from "./SkeletonRow";

const { baseMargin, margins, safeTabletWidth, screenWidth } = Metrics;

const BIG_HEIGHT = ((isTablet() ? safeTabletWidth + margins.xlarge : screenWidth) * 9) / 16;
const SMALL_ROWS = ["a", "b", "c", "d", "e", "f", "g", "h"];

type NewsOverviewSkeletonLoaderProps = {
  width: number;
  /** Whether the placeholder is for a section's feed, which starts with two big articles. */
  nodefeed?: boolean;
};

/** The placeholder for a news page that is loading. */
export function NewsOverviewSkeletonLoader({
  width,
  nodefeed = false,
}: NewsOverviewSkeletonLoaderProps) {
  const { screen } = useTheme().mainTheme.colors;
  const { column } = useColumnWidth();
  const pageWidth = nodefeed ? width : column;
  return (
    <View style={[styles.page, { width: pageWidth, backgroundColor: screen }]}>
      <BigBlock />
      {nodefeed && <BigBlock />}
      {SMALL_ROWS.map((key) => (
        <SkeletonRow key={key} imageWidth={width / 5} />
      ))}
    </View>
  );
}

function BigBlock() {
  const { skeletonColor } = useTheme().mainTheme.colors;
  return (
    <View>
      <View
        style={{ height: BIG_HEIGHT, marginBottom: baseMargin, backgroundColor: skeletonColor }}
      />
      <SkeletonLine width="70%" />
      <View style={styles.text}>
        <SkeletonLine width="100%" style={styles.line} />
        <SkeletonLine width="90%" style={styles.line} />
        <SkeletonLine width="80%" style={styles.line} />
        <SkeletonLine width="20%" height={15} style={styles.line} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexShrink: 1, overflow: "hidden" },
  text: { margin: baseMargin },
  line: { marginHorizontal: 0 },
});
