import { useWindowDimensions } from "react-native";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";

/** The widths of chart and news on an issue's page: two columns, or one below the other. */
export function useStockColumns() {
  const { width } = useWindowDimensions();
  const { column: graphWidth } = useColumnWidth();
  const isWide = graphWidth < width;
  return { isWide, graphWidth, newsWidth: isWide ? width - graphWidth : width };
}
