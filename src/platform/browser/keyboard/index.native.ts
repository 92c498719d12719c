import type { TextInputProps } from "react-native";

export const pressedBySpace = (_press: () => void): object => ({});
export const pressedByEnter = (_press?: () => void): object => ({});
export const walkedByArrows: object = {};
export const steppedByKeys = (_move: (steps: number) => void): object => ({});
export const answeringKeys = (_answers: Readonly<Record<string, () => void>>): object => ({});

export const selectedOnFocus = (
  onFocus: NonNullable<TextInputProps["onFocus"]>,
): TextInputProps => ({ onFocus, selectTextOnFocus: true });
