import type { ReactNode } from "react";

export type TopTabOptions = {
  /** The label as it is read aloud. */
  title: string;
  renderLabel: (isFocused: boolean) => ReactNode;
  testID?: string;
};

export type TopTabColors = { background: string; indicator: string };
