import type { DimensionValue } from "react-native";
import { calculateImageHeightByAspectRatio } from "@/core/config/images";

type Sizes = {
  width?: number;
  height?: number;
  aspectRatio?: string;
  autoHeight?: boolean;
  /** The image's height at its natural aspect ratio. It is 0 until that ratio is known. */
  naturalHeight: number;
};

export function imageSize({ width, height, aspectRatio, autoHeight, naturalHeight }: Sizes): {
  width: DimensionValue;
  height: DimensionValue;
} {
  // An image without a height of its own fills the height of its parent.
  const baseHeight = autoHeight ? naturalHeight : Number.POSITIVE_INFINITY;
  const ruled = aspectRatio
    ? calculateImageHeightByAspectRatio(width ?? 0, aspectRatio, baseHeight)
    : baseHeight;
  return { width: width ?? "100%", height: height ?? (Number.isFinite(ruled) ? ruled : "100%") };
}
