import type { ViewStyle } from "react-native";

export const stackedRows: ViewStyle = {};
