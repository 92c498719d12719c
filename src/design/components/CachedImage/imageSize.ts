import type { DimensionValue } from "react-native";
import { calculateImageHeightByAspectRatio } from "@/core/config/images";

type Sizes = {
  width?: number;
  height?: number;
  aspectRatio?: string;
  autoHeight?: boolean;
  /** From the picture's own proportions; 0 until they are known. */
  naturalHeight: number;
};

export function imageSize({ width, height, aspectRatio, autoHeight, naturalHeight }: Sizes): {
  width: DimensionValue;
  height: DimensionValue;
} {
  // Without a height of its own a picture is as high as its parent.
  const baseHeight = autoHeight ? naturalHeight : Number.POSITIVE_INFINITY;
  const ruled = aspectRatio
    ? calculateImageHeightByAspectRatio(width ?? 0, aspectRatio, baseHeight)
    : baseHeight;
  return { width: width ?? "100%", height: height ?? (Number.isFinite(ruled) ? ruled : "100%") };
}
