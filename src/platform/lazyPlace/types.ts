import type { ReactNode } from "react";

export type LazyPlaceProps = {
  /** How far outside the screen it counts as reached, in screens. */
  ahead?: number;
  /** The room it keeps while it is empty. */
  height?: number;
  /** Its content goes again when the reader is that far away. */
  isFleeting?: boolean;
  children: ReactNode;
};
