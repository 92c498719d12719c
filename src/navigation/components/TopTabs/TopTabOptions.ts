import type { ReactNode } from "react";

export type TopTabOptions = {
  /** The label as it is read aloud. */
  title: string;
  renderLabel: (isFocused: boolean) => ReactNode;
  /** In points at the normal text size, in place of the usual height for the device. */
  height?: number;
  testID?: string;
};

export type TopTabColors = { background: string; indicator: string };
