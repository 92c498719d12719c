import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type SvgProps = {
  width?: number | string;
  height?: number | string;
  viewBox?: string;
  preserveAspectRatio?: string;
  /** What "currentColor" stands for. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
