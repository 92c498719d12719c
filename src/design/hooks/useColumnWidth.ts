import { useWindowDimensions } from "react-native";
import { isTablet } from "../device";
import { Metrics } from "../metrics";

/** Returns the widths of a screen's main column and of the list items in that column. */
export function useColumnWidth(): { column: number; item: number } {
  const { width } = useWindowDimensions();
  const column = isTablet() ? Metrics.leftColumnWidth(width) : width;
  return { column, item: isTablet() ? column : Math.min(Metrics.screenWidth, width) };
}
