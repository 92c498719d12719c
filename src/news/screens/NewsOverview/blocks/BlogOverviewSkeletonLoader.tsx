import { type DimensionValue, StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";

const LINES = ["a", "b", "c"];
const GROUPS: DimensionValue[] = isTablet() ? ["50%", "50%"] : ["85%", "80%"];

export function BlogOverviewSkeletonLoader() {
  const { skeletonColorDarker } = useTheme().mainTheme.colors;
  const bar = (key: string, height: number) => (
    <SkeletonLine
      key={key}
      width="100%"
      height={height}
      backgroundColor={skeletonColorDarker}
      style={styles.line}
    />
  );
  return (
    <View style={styles.box}>
      <View style={isTablet() && styles.beside}>
        {GROUPS.map((width, index) => (
          <View key={LINES[index]} style={{ width }}>
            {LINES.map((line) => bar(line, 16))}
          </View>
        ))}
      </View>
      {bar("button", 26)}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: Metrics.baseMargin },
  beside: { flexDirection: "row", gap: Metrics.baseMargin },
  line: { marginTop: Metrics.baseMargin, marginBottom: 0, marginHorizontal: 0 },
});
