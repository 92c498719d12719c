import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { StockTestIds } from "@/design/testIds/stock";
import { useTheme } from "@/design/theme/useTheme";
import { revealingPlaces } from "@/platform/views/lazyPlace";
import { scrollsByClock } from "@/platform/views/rowList";
import { useHalfwayRead } from "./useHalfwayRead";
import { useStockColumns } from "./useStockColumns";

/** Lays out a security's figures with its news beside or below them. */
export function StockColumns({ figures, news }: { figures: ReactNode; news: ReactNode }) {
  const { separator } = useTheme().mainTheme.colors;
  const { isWide, graphWidth } = useStockColumns();
  const onScroll = useHalfwayRead();
  return (
    <ScrollView
      {...revealingPlaces({ onScroll })}
      scrollsToTop={scrollsByClock}
      testID={StockTestIds.stockDetail.scrollview}
    >
      <View style={isWide && styles.columns}>
        <View style={isWide && [styles.figures, { width: graphWidth, borderColor: separator }]}>
          {figures}
        </View>
        <View style={isWide && styles.news}>{news}</View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row" },
  figures: { borderRightWidth: 1 },
  news: { flex: 1 },
});
