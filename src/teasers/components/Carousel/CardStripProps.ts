import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { Strip } from "./cardSwipe";

export type CardStripProps = Strip & {
  /** The slot at rest; another one makes the strip travel there. */
  index: number;
  onPageChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};
