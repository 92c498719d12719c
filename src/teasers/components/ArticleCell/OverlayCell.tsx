import { StyleSheet, View } from "react-native";
import { ArticleType } from "@/content/model/article/ArticleType";
import { AspectRatio } from "@/core/config/images";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { largeCardHeight } from "../../model/cellSizes";
import { ArticleCellBadges } from "../ArticleCellParts/ArticleCellBadges";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellImage } from "../ArticleCellParts/ArticleCellImage";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import { ArticleCellTitle } from "../ArticleCellParts/ArticleCellTitle";
import { LinkedText } from "../SwipeTouchableWithoutFeedback/SwipeTouchableWithoutFeedback";
import {
  type CellLayoutProps,
  cardTitleLines,
  pictureBackground,
  pictureGradient,
  titleShadow,
} from "./CellLayout";

/** An article teaser whose image fills it completely, with the text overlaid at the bottom. */
export function OverlayCell({ article, width }: CellLayoutProps) {
  const height = largeCardHeight(width);
  // The image of a weekend article carries the weekend logo in place of the text.
  const showsText = article.articleType !== ArticleType.WEEKEND || !article.mainImage?.url;
  const picture = (
    <ArticleCellImage
      width={width}
      height={height}
      aspectRatio={AspectRatio._4_3}
      fallbackHeight={height}
      isDark
      fullWidthImage
      gradient={pictureGradient}
    />
  );
  return (
    <View style={[styles.box, { width, height }]}>
      {showsText ? picture : <LinkedText role="link">{picture}</LinkedText>}
      {showsText && (
        <ArticleCellContent style={styles.content}>
          <ArticleCellBadges />
          <ArticleCellTitle
            fontClass={FontClass.UiH1White}
            numberOfLines={cardTitleLines(article)}
            style={styles.title}
          />
          <ArticleCellTimestamp textColor={Colors.gray_04} />
        </ArticleCellContent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: "hidden", backgroundColor: pictureBackground },
  content: {
    ...StyleSheet.absoluteFill,
    alignItems: "flex-end",
    paddingHorizontal: Metrics.baseMargin,
  },
  title: titleShadow,
});
