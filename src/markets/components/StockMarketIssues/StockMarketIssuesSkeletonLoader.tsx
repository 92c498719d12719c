import { StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { Metrics } from "@/design/metrics";

const LINES = ["a", "b", "c", "d", "e", "f", "g", "h", "i", "j"];

export const StockMarketIssuesSkeletonLoader = () => (
  <View style={styles.lines}>
    {LINES.map((key) => (
      <SkeletonLine key={key} width="90%" height={26} style={styles.line} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { flex: 1, marginTop: Metrics.baseMargin, overflow: "hidden" },
  line: { marginVertical: Metrics.margins.xsmall },
});
