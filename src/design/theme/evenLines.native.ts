import type { TextStyle } from "react-native";

// The hyphenation and line balancing styles are empty on Android and iOS, which use their own line
// breaking.
export const evenText: TextStyle = {};
export const evenTitle: TextStyle = {};
