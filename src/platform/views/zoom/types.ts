import type { ReactNode } from "react";

/** The props of a view that fills its parent and zooms by pinch, double tap and wheel. */
export type ZoomViewProps = {
  /** The zoom factor. At 1 the whole image is visible. */
  zoom: number;
  onZoom: (zoom: number) => void;
  /** The aspect ratio of the image, once it is known. */
  aspectRatio?: number;
  children: ReactNode;
};
