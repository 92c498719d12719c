import { StyleSheet } from "react-native";
import { CachedImage, type CachedImageProps } from "@/design/components/CachedImage/CachedImage";
import { useTheme } from "@/design/theme/useTheme";
import { Gradient } from "@/platform/views/gradient";

type GradientImageProps = CachedImageProps & {
  colors?: readonly string[];
  locations?: readonly number[];
};

/**
 * An image with a gradient on top. The gradient fills the parent view, whatever the image's size.
 */
export function GradientImage({ colors, locations = [0, 0.5, 1], ...image }: GradientImageProps) {
  const { defaultGradient } = useTheme().mainTheme.colors;
  return (
    <>
      <CachedImage {...image} />
      <Gradient
        colors={colors ?? defaultGradient}
        locations={locations}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}
