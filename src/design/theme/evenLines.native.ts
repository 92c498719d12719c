import type { TextStyle } from "react-native";

// Devices break lines on their own.
export const evenText: TextStyle = {};
export const evenTitle: TextStyle = {};
