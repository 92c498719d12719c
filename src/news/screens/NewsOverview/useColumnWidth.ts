import { useWindowDimensions } from "react-native";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";

/** The column of the news, and the width of the cells in it. */
export function useColumnWidth(): { column: number; item: number } {
  const { width } = useWindowDimensions();
  const column = isTablet() ? Metrics.leftColumnWidth(width) : width;
  return { column, item: isTablet() ? column : Metrics.screenWidth };
}
