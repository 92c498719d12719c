import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { AssetType } from "@/content/model/article/Article";
import { ArticleType } from "@/content/model/article/ArticleType";
import { AspectRatio, calculateImageHeightByAspectRatio, getImageUrl } from "@/core/config/images";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Icon } from "@/design/components/Icon/Icon";
import { RetryingPicture } from "@/design/components/RetryingImage/RetryingImage";
import { NewsTestIds } from "@/design/testIds/news";
import { Colors } from "@/design/theme/colors";
import { type IconName, Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { partId, useArticleCellContext } from "./ArticleCellContext";
import { WeekendArticleCellOverlay } from "./WeekendArticleCellOverlay";

type ArticleCellImageProps = {
  width: number;
  /** A fixed height for the teaser's image, which overrides its aspect ratio. */
  height?: number;
  aspectRatio?: AspectRatio;
  /** The height of the empty space that is rendered when the article has no image. */
  fallbackHeight?: number;
  /**
   * Whether the teaser's image is on a background that is dark in both themes. A light loading
   * placeholder would flash there.
   */
  isDark?: boolean;
  /**
   * Whether the teaser's image is full-width. Icons on such an image sit further from its edges.
   */
  fullWidthImage?: boolean;
  gradient?: { colors: readonly string[]; locations?: readonly number[] };
  imageStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  useSearchPlaceholderImage?: boolean;
};

export function ArticleCellImage({
  width,
  height,
  aspectRatio = AspectRatio._1_1,
  fallbackHeight,
  isDark = false,
  fullWidthImage = false,
  gradient,
  imageStyle,
  style,
  useSearchPlaceholderImage = false,
}: ArticleCellImageProps) {
  const cell = useArticleCellContext();
  const { colors, images } = useTheme().mainTheme;
  const article = cell?.article;

  if (!cell || !article?.mainImage?.url) {
    if (!useSearchPlaceholderImage) return <View style={{ height: fallbackHeight }} />;
    return (
      <View style={[{ width, height: width }, style]}>
        <RetryingPicture source={images.placeholderImageSearch} alt="" style={imageStyle} />
      </View>
    );
  }

  // The text below an image starts at a whole pixel, because browsers clip its last line there.
  const drawnHeight = Math.round(height ?? calculateImageHeightByAspectRatio(width, aspectRatio));
  const inset = fullWidthImage ? 12 : 4;
  const backgroundColor = isDark ? Colors.transparent_white : colors.skeletonColor;
  return (
    <View style={style}>
      <View style={[{ backgroundColor }, imageStyle as ViewStyle]}>
        <CachedImage
          source={getImageUrl(article.mainImage, aspectRatio, width)}
          width={width}
          height={drawnHeight}
          aspectRatio={aspectRatio}
          hidePlaceholderImage
          imageStyle={imageStyle}
          gradient={gradient}
          testID={partId(cell, NewsTestIds.articleCell.image)}
        />
      </View>
      {article.articleType === ArticleType.WEEKEND && (
        <WeekendArticleCellOverlay
          dateString={article.extraParameters?.dateString}
          style={{ width, height: drawnHeight }}
        />
      )}
      {article.articleType === ArticleType.PODCAST && (
        <CornerIcon name={Icons.Audio} size={12} inset={inset} />
      )}
      {article.mainAsset?.type === AssetType.VIDEO && (
        <CornerIcon name={Icons.TrackplayerPlay} size={9} inset={inset} shift={2} />
      )}
    </View>
  );
}

type CornerIconProps = { name: IconName; size: number; inset: number; shift?: number };

const CornerIcon = ({ name, size, inset, shift }: CornerIconProps) => (
  <View style={[styles.corner, { top: inset, right: inset }]}>
    <Icon name={name} size={size} color={Colors.black} style={{ marginLeft: shift }} />
  </View>
);

const styles = StyleSheet.create({
  corner: {
    position: "absolute",
    width: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 9,
    backgroundColor: Colors.white,
  },
});
