import { useWindowDimensions } from "react-native";
import { isTablet } from "../device";
import { Metrics } from "../metrics";

/** The main column of a page, beside which a wide tablet has another, and the cells in it. */
export function useColumnWidth(): { column: number; item: number } {
  const { width } = useWindowDimensions();
  const column = isTablet() ? Metrics.leftColumnWidth(width) : width;
  return { column, item: isTablet() ? column : Metrics.screenWidth };
}
