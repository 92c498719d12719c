import { useId } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTheme } from "@/design/theme/useTheme";
import { Defs, RadialGradient, Rect, Stop, Svg } from "@/platform/views/svg";

/**
 * Renders the gradient behind the portfolio header, from the header's lower edge to the top of the
 * screen.
 */
export function HeaderGradient() {
  const { top } = useSafeAreaInsets();
  const [inner, outer] = useTheme().mainTheme.colors.portfolioHeaderGradient;
  const id = useId().replace(/\W/g, "");
  return (
    <View style={[StyleSheet.absoluteFill, { top: -top }]}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <Defs>
          <RadialGradient id={id} cx="50%" cy="100%" fx="50%" fy="100%" r="90%">
            <Stop offset="0%" stopColor={inner} />
            <Stop offset="100%" stopColor={outer} />
          </RadialGradient>
        </Defs>
        <Rect width="100" height="100" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
