import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";
import { CachedImage, type CachedImageProps } from "@/design/components/CachedImage/CachedImage";
import type { Gradient } from "@/design/theme/colorSets";
import { useTheme } from "@/design/theme/useTheme";

type GradientImageProps = CachedImageProps & {
  colors?: Gradient;
  locations?: readonly [number, number, ...number[]];
};

/** The gradient covers the view around the picture, whatever the picture's own size. */
export function GradientImage({ colors, locations = [0, 0.5, 1], ...image }: GradientImageProps) {
  const { defaultGradient } = useTheme().mainTheme.colors;
  return (
    <>
      <CachedImage {...image} />
      <LinearGradient
        colors={colors ?? defaultGradient}
        locations={locations}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}
