import type { StyleProp, ViewStyle } from "react-native";

export type GradientProps = {
  colors: readonly string[];
  /**
   * The offset of each colour along the gradient, from 0 to 1. By default they are evenly spaced.
   */
  locations?: readonly number[];
  /** Makes the gradient run from left to right instead of from top to bottom. */
  isAcross?: boolean;
  style?: StyleProp<ViewStyle>;
};
