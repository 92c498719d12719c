import type { TextStyle } from "react-native";

// These styles are empty on Android and iOS, which use their own line breaking.
export const evenText: TextStyle = {};
export const evenTitle: TextStyle = {};
