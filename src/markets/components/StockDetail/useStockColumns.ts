import { useWindowDimensions } from "react-native";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";

/** Returns the widths of the chart and the news on a security's page, in one or two columns. */
export function useStockColumns() {
  const { width } = useWindowDimensions();
  const { column: graphWidth } = useColumnWidth();
  const isWide = graphWidth < width;
  return { isWide, graphWidth, newsWidth: isWide ? width - graphWidth : width };
}
