import { View, type ViewStyle } from "react-native";
import type { GradientProps } from "./types";

/**
 * Renders a CSS gradient in the browser, because the gradient library used on iOS and Android would
 * need a second render.
 */
export function Gradient({ colors, locations, isAcross = false, style }: GradientProps) {
  const stops = colors.map((color, index) =>
    locations ? `${color} ${locations[index] * 100}%` : color,
  );
  const backgroundImage = `linear-gradient(to ${isAcross ? "right" : "bottom"}, ${stops.join(", ")})`;
  return <View style={[style, { backgroundImage } as ViewStyle]} />;
}
