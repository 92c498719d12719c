import { Alert } from "react-native";
import type { AlertOptions } from "./types";

export function showAlert({ title, message, buttons, colorScheme }: AlertOptions): void {
  Alert.alert(title, message, buttons, { userInterfaceStyle: colorScheme });
}
