import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { Metrics } from "@/design/metrics";

const SKELETON_CELL_SOURCE_HEIGHT = 210;

/** The placeholder for a cell whose article is still loading. */
export const ArticleCellSkeletonLoader = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <View style={styles.block}>
      <SkeletonLine width="100%" style={styles.line} />
      <SkeletonLine width="70%" style={styles.line} />
      <SkeletonLine width="100%" style={[styles.line, styles.apart]} />
      <SkeletonLine width="100%" style={styles.line} />
      <SkeletonLine width="80%" style={styles.line} />
      <SkeletonLine width="40%" style={[styles.line, styles.apart]} />
    </View>
    <View style={styles.spacer} />
  </View>
);

const styles = StyleSheet.create({
  block: {
    height: SKELETON_CELL_SOURCE_HEIGHT,
    padding: Metrics.baseMargin,
    overflow: "hidden",
  },
  line: { marginHorizontal: 0 },
  apart: { marginTop: Metrics.baseMargin },
  spacer: { height: 1, marginHorizontal: Metrics.baseMargin },
});
