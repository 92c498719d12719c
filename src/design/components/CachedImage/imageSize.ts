import type { DimensionValue } from "react-native";
import { calculateImageHeightByAspectRatio } from "../../../core/config/images";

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
  const baseHeight = autoHeight ? naturalHeight : undefined;
  const ratioHeight =
    aspectRatio && calculateImageHeightByAspectRatio(width ?? 0, aspectRatio, baseHeight);
  return { width: width ?? "100%", height: height ?? (ratioHeight || baseHeight || "100%") };
}
