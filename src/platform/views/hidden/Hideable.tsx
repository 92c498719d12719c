import { View, type ViewStyle } from "react-native";
import type { HideableViewProps } from "./types";

const UNSEEN = { visibility: "hidden" } as ViewStyle;

/** A view that keeps its space while hidden, but is invisible, unfocusable and not announced. */
export function HideableView({ hidden, style, ...rest }: HideableViewProps) {
  return <View {...rest} style={[style, hidden && UNSEEN]} />;
}
