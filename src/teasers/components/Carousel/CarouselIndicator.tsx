import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";

const SIZE = Metrics.carouselIndicator;

type CarouselIndicatorProps = { activeIndex: number; totalItems: number };

export function CarouselIndicator({ activeIndex, totalItems }: CarouselIndicatorProps) {
  const { carouselIndicator, carouselIndicatorActive } = useTheme().mainTheme.colors;
  return (
    <View style={styles.row}>
      {[...Array(totalItems).keys()].map((index) => {
        const backgroundColor = index === activeIndex ? carouselIndicatorActive : carouselIndicator;
        return <View key={index} style={[styles.dot, { backgroundColor }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", marginTop: Metrics.baseMargin },
  dot: { width: SIZE, height: SIZE, marginHorizontal: 4, borderRadius: SIZE / 2 },
});
