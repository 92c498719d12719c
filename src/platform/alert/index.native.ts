import { Alert } from "react-native";
import type { AlertOptions } from "./types";

export function showAlert({
  title,
  message,
  buttons,
  cancelable = false,
  colorScheme,
}: AlertOptions): void {
  const cancel = buttons?.find(({ style }) => style === "cancel");
  Alert.alert(title, message, buttons, {
    cancelable,
    onDismiss: cancel?.onPress,
    userInterfaceStyle: colorScheme,
  });
}
