import { View, type ViewStyle } from "react-native";
import type { HideableViewProps } from "./types";

const UNSEEN = { visibility: "hidden" } as ViewStyle;

/** While hidden it keeps its place, but leaves sight, tab order and accessibility tree. */
export function HideableView({ hidden, style, ...rest }: HideableViewProps) {
  return <View {...rest} style={[style, hidden && UNSEEN]} />;
}
