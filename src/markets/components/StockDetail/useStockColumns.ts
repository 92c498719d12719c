import { useWindowDimensions } from "react-native";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";

/** The widths of chart and news on an issue's page: two columns, or one below the other. */
export function useStockColumns() {
  const { width } = useWindowDimensions();
  const graphWidth = isTablet() ? Metrics.leftColumnWidth(width) : width;
  const isWide = graphWidth < width;
  return { isWide, graphWidth, newsWidth: isWide ? width - graphWidth : width };
}
