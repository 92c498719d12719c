import { StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { Metrics } from "@/design/metrics";
import { spoken } from "@/design/texts/spoken";

const BLOCKS = Array.from({ length: 10 }, (_, index) => index);

export const SearchSkeletonLoader = () => (
  <View role="progressbar" aria-label={spoken("loading")} style={styles.column}>
    {BLOCKS.map((block) => (
      <View key={block} style={styles.block}>
        <SkeletonLine width="80%" style={styles.line} />
        <SkeletonLine width="50%" style={styles.line} />
        <SkeletonLine width="100%" style={[styles.line, styles.apart]} />
        <SkeletonLine width="80%" style={styles.line} />
        <SkeletonLine width="100%" style={[styles.line, styles.apart]} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, width: Metrics.safeTabletWidth, alignSelf: "center", overflow: "hidden" },
  block: { padding: Metrics.baseMargin },
  line: { marginHorizontal: 0 },
  apart: { marginTop: Metrics.baseMargin },
});
