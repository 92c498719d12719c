export const MIN_ZOOM = 1;
const MAX_ZOOM = 4;
export const ZOOM_STEP = 0.5;
/** A double tap toggles between this zoom and the minimum. */
export const DOUBLE_TAP_ZOOM = MIN_ZOOM + 2 * ZOOM_STEP;

type Point = { x: number; y: number };
/** The content fits into the frame at its own aspect ratio; without one it fills the frame. */
type Frame = { width: number; height: number; aspectRatio?: number };
/** The zoom factor, and the offset of the content's centre from the frame's centre. */
export type ZoomPlace = Point & { zoom: number };

export const WHOLE: ZoomPlace = { zoom: MIN_ZOOM, x: 0, y: 0 };

export function limitZoom(zoom: number): number {
  "worklet";
  return Math.min(MAX_ZOOM, Math.max(MIN_ZOOM, zoom));
}

/**
 * Limits panning: an image larger than its frame leaves no gap, and a smaller one stays centred.
 */
export function keepInside({ zoom, x, y }: ZoomPlace, frame: Frame): ZoomPlace {
  "worklet";
  const { width, height, aspectRatio } = frame;
  const keep = (shift: number, room: number, length: number) => {
    const limit = Math.max(0, (zoom * Math.min(length, room) - room) / 2);
    return Math.min(limit, Math.max(-limit, shift));
  };
  return {
    zoom,
    x: keep(x, width, aspectRatio ? height * aspectRatio : width),
    y: keep(y, height, aspectRatio ? width / aspectRatio : height),
  };
}

/** Zooms around a fixed point, which is given relative to the frame's centre. */
export function zoomAround(place: ZoomPlace, zoom: number, point: Point, frame: Frame): ZoomPlace {
  "worklet";
  const next = limitZoom(zoom);
  const factor = next / place.zoom;
  const x = point.x - (point.x - place.x) * factor;
  const y = point.y - (point.y - place.y) * factor;
  return keepInside({ zoom: next, x, y }, frame);
}
