import { StyleSheet } from "react-native";
import { CachedImage, type CachedImageProps } from "@/design/components/CachedImage/CachedImage";
import { useTheme } from "@/design/theme/useTheme";
import { Gradient } from "@/platform/views/gradient";

type GradientImageProps = CachedImageProps & {
  colors?: readonly string[];
  locations?: readonly number[];
};

/** The gradient covers the view around the picture, whatever the picture's own size. */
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
