import type { TextInputProps } from "react-native";

export const selectedOnFocus = (
  onFocus: NonNullable<TextInputProps["onFocus"]>,
): TextInputProps => ({ onFocus, selectTextOnFocus: true });
