import { type DimensionValue, type StyleProp, View, type ViewStyle } from "react-native";
import { Metrics } from "../../metrics";
import { useTheme } from "../../theme/useTheme";

type SkeletonLineProps = {
  width?: DimensionValue;
  height?: DimensionValue;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Renders one placeholder line for text that is still loading. */
export function SkeletonLine({ width, height = 18, backgroundColor, style }: SkeletonLineProps) {
  const { skeletonColor } = useTheme().mainTheme.colors;
  const look: ViewStyle = {
    width,
    height,
    backgroundColor: backgroundColor || skeletonColor,
    marginBottom: Metrics.margins.xsmall,
    marginHorizontal: Metrics.baseMargin,
  };
  return <View style={[look, style]} />;
}
