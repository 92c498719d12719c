import { View, type ViewStyle } from "react-native";
import type { RestingViewProps } from "./types";

/** Browsers without `content-visibility` fall back to `visibility`, which is slower. */
const canSkip = Boolean(globalThis.CSS?.supports?.("content-visibility", "hidden"));

const RESTING = {
  zIndex: -1,
  ...(canSkip ? { contentVisibility: "hidden" } : { visibility: "hidden" }),
} as ViewStyle;

/** Hides an inactive page from view, tab order and screen readers while keeping its state. */
export function RestingView({ isResting, style, ...rest }: RestingViewProps) {
  return <View {...rest} style={[style, isResting && RESTING]} />;
}
