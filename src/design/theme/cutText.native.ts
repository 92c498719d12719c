import type { TextStyle } from "react-native";

/** A device leaves accents whole. */
export function cutText(
  _numberOfLines: number | undefined,
  _isMagazine?: boolean,
): TextStyle | undefined {
  return undefined;
}
