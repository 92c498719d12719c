import type { ViewStyle } from "react-native";

/**
 * Browsers measure all rows of a flexible column again for each one that joins it. In place of that
 * the rows just stand below each other, which knows no `gap`.
 */
export const stackedRows = { display: "block" } as unknown as ViewStyle;
