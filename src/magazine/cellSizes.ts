import { useWindowDimensions } from "react-native";
import { Metrics } from "@/design/metrics";

/** The side of the square picture beside a title. */
export const THUMBNAIL = 106;

/** Of one among so many side by side, with a margin between and around them. */
export function useCellWidth(columns: number): number {
  const { width } = useWindowDimensions();
  return (width - (columns + 1) * Metrics.baseMargin) / columns;
}
