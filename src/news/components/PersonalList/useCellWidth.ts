import { useWindowDimensions } from "react-native";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";

/** Returns the cell width: the space beside the sidebar on tablets, the full width on phones. */
export function useCellWidth(): number {
  const { width } = useWindowDimensions();
  return isTablet() ? width - Metrics.sidebarWidth - 2 * Metrics.baseMargin : width;
}
