import type { Role, TextInputProps } from "react-native";

export const pressedByKey = (_role: Role): object => ({});
export const linkInText: object = { role: "link" };
export const walkedByArrows: object = {};
export const steppedByKeys = (_move: (steps: number) => void): object => ({});
export const answeringKeys = (_answers: Readonly<Record<string, () => void>>): object => ({});

export const selectedOnFocus = (
  onFocus: NonNullable<TextInputProps["onFocus"]>,
): TextInputProps => ({ onFocus, selectTextOnFocus: true });
