import { View, type ViewStyle } from "react-native";
import type { RestingViewProps } from "./types";

/** Older browsers hide it instead, and go through all that it holds to do so. */
const canSkip = Boolean(globalThis.CSS?.supports?.("content-visibility", "hidden"));

const RESTING = {
  zIndex: -1,
  ...(canSkip ? { contentVisibility: "hidden" } : { visibility: "hidden" }),
} as ViewStyle;

/**
 * A page that rests behind others: out of sight, tab order and accessibility tree, it costs nothing
 * and comes back as it was left.
 */
export function RestingView({ isResting, style, ...rest }: RestingViewProps) {
  return <View {...rest} style={[style, isResting && RESTING]} />;
}
