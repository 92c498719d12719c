import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Metrics } from "../../metrics";

type DividerProps = {
  direction?: "horizontal" | "vertical";
  color?: string;
  /** The thickness of a horizontal divider. */
  height?: number;
  /** The thickness of a vertical divider. */
  width?: number;
  /** The length of a horizontal divider, as a percentage of the screen's width. */
  widthPercentage?: number;
  marginHorizontal?: number;
  marginVertical?: number;
  marginTop?: number;
  style?: StyleProp<ViewStyle>;
};

function dividerStyle({
  direction = "horizontal",
  color = "#000000",
  height,
  width,
  widthPercentage,
  marginHorizontal = 0,
  marginVertical,
  marginTop,
}: Omit<DividerProps, "style">): ViewStyle {
  const isHorizontal = direction === "horizontal";
  const rest =
    isHorizontal && widthPercentage ? (Metrics.screenWidth * (100 - widthPercentage)) / 200 : 0;
  return {
    backgroundColor: color,
    ...(isHorizontal
      ? { height: height || StyleSheet.hairlineWidth }
      : { width: width || StyleSheet.hairlineWidth }),
    marginHorizontal: rest + marginHorizontal,
    ...(marginVertical && { marginVertical }),
    ...(marginTop && { marginTop }),
  };
}

export function Divider({ style, ...look }: DividerProps) {
  return <View style={[dividerStyle(look), style]} />;
}
