import { useWindowDimensions } from "react-native";
import { Metrics } from "@/design/metrics";

/** The width and height of the square thumbnail beside a title. */
export const THUMBNAIL = 106;

/**
 * Returns the width of one cell in a row of `columns` cells with margins between and around them.
 */
export function useCellWidth(columns: number): number {
  const { width } = useWindowDimensions();
  return (width - (columns + 1) * Metrics.baseMargin) / columns;
}
