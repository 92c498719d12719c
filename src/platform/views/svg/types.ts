import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type SvgProps = {
  width?: number | string;
  height?: number | string;
  viewBox?: string;
  preserveAspectRatio?: string;
  /** The value of "currentColor" inside the SVG. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
