import { StyleSheet, View } from "react-native";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { ArticleTestIds } from "@/design/testIds/article";
import { useTheme } from "@/design/theme/useTheme";
import { Gradient } from "@/platform/views/gradient";
import { ArticleImage } from "../ArticleHeader/ArticleImage";

const HEIGHT = isTablet() ? Metrics.screenHeight / 2 : Metrics.screenWidth * 1.2;

type WeekendHeaderImageProps = { source?: string; alt?: string; fallbackBackgroundColor?: string };

/** The picture at the top of a weekend article, darkened towards the logo that stands on it. */
export const WeekendHeaderImage = (image: WeekendHeaderImageProps) => (
  <View testID={ArticleTestIds.image}>
    <ArticleImage {...image} height={HEIGHT} />
    <Gradient
      colors={useTheme().mainTheme.colors.weekendHeaderGradient}
      style={StyleSheet.absoluteFill}
    />
  </View>
);
