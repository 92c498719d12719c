import { useWindowDimensions } from "react-native";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";

/** What a list beside a tablet's sidebar leaves its cells; on a phone they have it all. */
export function useCellWidth(): number {
  const { width } = useWindowDimensions();
  return isTablet() ? width - Metrics.sidebarWidth - 2 * Metrics.baseMargin : width;
}
