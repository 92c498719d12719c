import type { TextStyle } from "react-native";

/** Android and iOS do not clip the accents of truncated text, so they need no extra style. */
export function cutText(_numberOfLines: number | undefined): TextStyle | undefined {
  return undefined;
}
