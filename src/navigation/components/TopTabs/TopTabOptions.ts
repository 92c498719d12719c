import type { ReactNode } from "react";

export type TopTabOptions = {
  /** The tab's label for screen readers. */
  title: string;
  renderLabel: (isFocused: boolean) => ReactNode;
  /** Overrides the default tab height, in points at the normal text size. */
  height?: number;
  testID?: string;
};

export type TopTabColors = { background: string; indicator: string };
