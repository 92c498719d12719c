import type { ReactNode } from "react";

/** The props of a view that fills its parent and zooms by pinch, double tap and wheel. */
export type ZoomViewProps = {
  /** At zoom 1 the whole content is visible. */
  zoom: number;
  onZoom: (zoom: number) => void;
  /** The aspect ratio of the image, once it is known. */
  aspectRatio?: number;
  children: ReactNode;
};
