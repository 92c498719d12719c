import { StyleSheet, useWindowDimensions, View } from "react-native";
import { AspectRatio, getImageUrl } from "@/core/config/images";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import type { Gradient } from "@/design/theme/colorSets";
import { Colors } from "@/design/theme/colors";
import { fitWords, LetterWidth } from "@/design/theme/fitWords";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { mireloColors } from "@/design/theme/mireloColors";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import { largeCardHeight } from "../../model/cellSizes";
import { pictureBackground, pictureGradient, titleShadow } from "../ArticleCell/CellLayout";
import { ArticleCellBadges } from "../ArticleCellParts/ArticleCellBadges";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellImage } from "../ArticleCellParts/ArticleCellImage";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import { GradientImage } from "../GradientImage/GradientImage";
import { hasBadges, type MagazineLayoutProps } from "./MagazineCellLayout";
import { MagazineTitle } from "./MagazineTitle";

const { baseMargin } = Metrics;

const HEADLINE_GRADIENT: Gradient = [
  "rgba(0, 0, 0, 0)",
  "rgba(0, 0, 0, 0.0)",
  "rgba(0, 0, 0, 0.59)",
];

/** The cell of the magazine's lead article, which is always as wide as the window. */
export function MagazineHeadlineCell({ article }: MagazineLayoutProps) {
  const { width } = useWindowDimensions();
  const height = isTablet() ? (width * 9) / 16 : width;
  const ratio = isTablet() ? AspectRatio._16_9 : AspectRatio._1_1;
  const type = mireloTextStyles(useTheme().mireloTheme).s4;
  const size = fitWords(article.title, type, width - 2 * baseMargin, LetterWidth.condensed);
  const source = getImageUrl(article.mainImage, ratio, width);
  return (
    <View style={[styles.box, { width, height }]}>
      {source && (
        <GradientImage
          source={source}
          width={width}
          height={height}
          hidePlaceholderImage
          colors={HEADLINE_GRADIENT}
          locations={[0, 0.4, 1]}
        />
      )}
      <View style={styles.place}>
        <MagazineTitle
          fontClass={MireloFontClass.S4}
          numberOfLines={3}
          style={[styles.headline, size]}
        />
      </View>
    </View>
  );
}

export function MagazineOverlayCell(props: MagazineLayoutProps) {
  const { width } = props;
  const height = largeCardHeight(width);
  return (
    <View style={[styles.box, { width, height }]}>
      <ArticleCellImage
        width={width}
        height={Math.max(height, 0.75 * width)}
        aspectRatio={AspectRatio._4_3}
        fallbackHeight={height}
        isDark
        fullWidthImage
        gradient={pictureGradient}
      />
      <ArticleCellContent style={styles.content}>
        <ArticleCellBadges />
        <MagazineTitle
          fontClass={MireloFontClass.H4}
          numberOfLines={hasBadges(props) ? 3 : 4}
          style={styles.title}
        />
        <ArticleCellTimestamp textColor={Colors.gray_04} />
      </ArticleCellContent>
    </View>
  );
}

const onPicture = { color: mireloColors.white, ...titleShadow };

const styles = StyleSheet.create({
  box: { overflow: "hidden", backgroundColor: pictureBackground },
  place: {
    position: "absolute",
    bottom: Metrics.margins.large,
    left: baseMargin,
    right: baseMargin,
  },
  headline: {
    ...onPicture,
    // A text shadow keeps the magazine title legible on white areas of the photo behind it.
    textShadowColor: "rgba(0, 0, 0, 0.8)",
    textShadowRadius: 16,
  },
  content: {
    ...StyleSheet.absoluteFill,
    alignItems: "flex-end",
    paddingHorizontal: baseMargin,
  },
  title: onPicture,
});
