import type { TextStyle } from "react-native";

/** A device leaves accents whole. */
export function cutText(_numberOfLines: number | undefined): TextStyle | undefined {
  return undefined;
}
