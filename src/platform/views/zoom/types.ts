import type { ReactNode } from "react";

/** What fills its place and can be looked at closely: by pinch, double tap, drag and wheel. */
export type ZoomViewProps = {
  /** 1 shows the whole. */
  zoom: number;
  onZoom: (zoom: number) => void;
  /** Of the picture that is fitted into the view, once it is known. */
  aspectRatio?: number;
  children: ReactNode;
};
