import type { ViewStyle } from "react-native";

/** Browsers measure all rows of a flexible column again for each one that joins it. */
export const stackedRows = { display: "block" } as unknown as ViewStyle;
