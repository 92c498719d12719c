import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";

const GROUPS = ["a", "b", "c"];
const ROWS = ["1", "2", "3"];

export function NewsTabletSelectionSkeletonLoader() {
  const { inset2, skeletonColorDarker: backgroundColor } = useTheme().mainTheme.colors;
  const width = Metrics.newsfeedCarouselWidth(useWindowDimensions().width);
  return (
    <View style={[styles.column, { width, backgroundColor: inset2 }]}>
      {GROUPS.map((group) => (
        <View key={group}>
          <SkeletonLine width="40%" backgroundColor={backgroundColor} />
          {ROWS.map((row) => (
            <View key={row} style={styles.row}>
              <View style={[styles.box, { backgroundColor }]} />
              <View style={styles.lines}>
                <SkeletonLine width="80%" backgroundColor={backgroundColor} />
                <SkeletonLine width="80%" backgroundColor={backgroundColor} />
                <SkeletonLine width="30%" backgroundColor={backgroundColor} />
              </View>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const { baseMargin, margins } = Metrics;

const styles = StyleSheet.create({
  column: { gap: margins.large, paddingVertical: baseMargin, overflow: "hidden" },
  row: { flexDirection: "row", paddingLeft: baseMargin, marginTop: baseMargin },
  box: { width: "20%", height: 50 },
  lines: { flex: 1 },
});
