import { StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { TabletAwareView } from "@/design/components/TabletAwareView/TabletAwareView";
import { Metrics } from "@/design/metrics";
import { spoken } from "@/design/texts/spoken";
import { useTheme } from "@/design/theme/useTheme";

const { doubleBase, xlarge, xsmall } = Metrics.margins;

/** The placeholder that is shown while no data of the article is available. */
export function ArticleSkeletonLoader({ width }: { width: number }) {
  const { screen, skeletonColor } = useTheme().mainTheme.colors;
  return (
    <View
      style={[styles.fill, { backgroundColor: screen }]}
      aria-busy
      aria-label={spoken("loading")}
    >
      <TabletAwareView hasSafeAreaMargins alignCenter>
        <View style={{ width, height: (width * 3) / 4, backgroundColor: skeletonColor }} />
        <SkeletonLine backgroundColor={screen} style={styles.caption} />
        <SkeletonLine width="90%" height={26} />
        <SkeletonLine width="75%" height={26} style={styles.lastTitle} />
        <TextLines />
      </TabletAwareView>
    </View>
  );
}

/** The loading placeholder for an article's body text, without the title. */
export function TextLines() {
  return (
    <>
      {["first", "second"].map((group) => (
        <View key={group} style={styles.group}>
          <SkeletonLine width="70%" height={20} />
          <SkeletonLine height={20} />
          <SkeletonLine width="80%" height={20} style={styles.lastLine} />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  caption: { marginTop: xsmall, marginBottom: doubleBase },
  lastTitle: { marginBottom: xsmall + xlarge },
  group: { marginBottom: Metrics.margins.medium },
  lastLine: { marginBottom: 0 },
});
