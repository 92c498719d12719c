import type { StyleProp, ViewStyle } from "react-native";

export type GradientProps = {
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread unless given. */
  locations?: readonly number[];
  /** From the left to the right in place of from the top down. */
  isAcross?: boolean;
  style?: StyleProp<ViewStyle>;
};
