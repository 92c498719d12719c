import { StyleSheet, View } from "react-native";
import { AspectRatio } from "@/core/config/images";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { ArticleCellTypes } from "../../model/ArticleCellTypes";
import { ArticleCellBadges } from "../ArticleCellParts/ArticleCellBadges";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellImage } from "../ArticleCellParts/ArticleCellImage";
import { ArticleCellIntro } from "../ArticleCellParts/ArticleCellIntro";
import { ArticleCellRelatedArticles } from "../ArticleCellParts/ArticleCellRelatedArticles";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import { ArticleCellTitle } from "../ArticleCellParts/ArticleCellTitle";
import { Timeline } from "../Timeline/Timeline";
import { type CellLayoutProps, weekendGradient } from "./CellLayout";

const { baseMargin, margins } = Metrics;

/** A lead article's cell, with a full-width image above the text. */
export function LeadCell({ article, cellType, width, onPress, style }: CellLayoutProps) {
  const isBreaking = cellType === ArticleCellTypes.BreakingHeadline;
  const isBig = cellType === ArticleCellTypes.Big;
  const textColor = isBreaking ? Colors.gray_03 : undefined;

  const isInset = isBig && isTablet();
  const boxWidth = isBreaking || isInset ? width - margins.xlarge : width;
  const isBlog = !isBig && isUrnType(article.urn, UrnType.BLOG);
  return (
    <View style={[{ width: boxWidth }, style]}>
      <ArticleCellImage
        width={isInset ? boxWidth - 2 * baseMargin : boxWidth}
        aspectRatio={isBreaking ? AspectRatio._1_1 : AspectRatio._16_9}
        fallbackHeight={100}
        isDark={isBreaking}
        fullWidthImage
        gradient={weekendGradient(article)}
        style={isInset && styles.inset}
      />
      <ArticleCellContent style={styles.content}>
        <ArticleCellBadges />
        <ArticleCellTitle
          fontClass={isBig || isBreaking ? FontClass.ContentH3 : FontClass.ContentH2}
          isDark={isBreaking}
        />
        {isBlog ? (
          <Timeline textColor={textColor} breaking={isBreaking} onBlogPostPress={onPress} />
        ) : (
          <ArticleCellIntro textColor={textColor} />
        )}
        <ArticleCellTimestamp textColor={textColor} />
        <ArticleCellRelatedArticles count={isBig ? 2 : 3} isBreaking={isBreaking} />
      </ArticleCellContent>
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: baseMargin },
  content: { paddingHorizontal: baseMargin },
});
