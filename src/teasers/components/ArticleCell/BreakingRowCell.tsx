import { StyleSheet, View } from "react-native";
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
import { ArticleCellSeparator } from "../ArticleCellParts/ArticleCellSeparator";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import { ArticleCellTitle } from "../ArticleCellParts/ArticleCellTitle";
import { Timeline } from "../Timeline/Timeline";
import { type CellLayoutProps, weekendGradient } from "./CellLayout";

const { baseMargin, margins } = Metrics;

/**
 * A breaking news cell with the image beside the text. On phones, the first breaking news article
 * is rendered by `LeadCell` instead.
 */
export function BreakingRowCell(props: CellLayoutProps) {
  const { article, cellType, width, showImage, hideSeparator, onPress, style } = props;
  const gradient = weekendGradient(article);

  if (cellType === ArticleCellTypes.BreakingHeadline) {
    const text = { textColor: Colors.gray_03 };
    return (
      <ArticleCellContent style={style}>
        <View style={styles.row}>
          <ArticleCellImage width={width / 3} isDark fullWidthImage gradient={gradient} />
          <View style={styles.headlineColumn}>
            <ArticleCellBadges />
            <ArticleCellTitle fontClass={FontClass.ContentH3} isDark />
            {isUrnType(article.urn, UrnType.BLOG) ? (
              <Timeline {...text} breaking onBlogPostPress={onPress} />
            ) : (
              <ArticleCellIntro {...text} />
            )}
            <ArticleCellTimestamp {...text} />
          </View>
        </View>
        <ArticleCellRelatedArticles count={3} isBreaking />
      </ArticleCellContent>
    );
  }

  const frameWidth = width - margins.xlarge;
  return (
    <View style={[styles.box, { width: frameWidth - 2 * baseMargin }, style]}>
      {!hideSeparator && <ArticleCellSeparator color={Colors.transparent_white} />}
      <ArticleCellContent style={styles.content}>
        <View style={styles.row}>
          {showImage && (
            <ArticleCellImage
              width={frameWidth / 5}
              isDark
              gradient={gradient}
              imageStyle={styles.rounded}
              style={styles.thumbnail}
            />
          )}
          <View style={styles.column}>
            <ArticleCellBadges />
            <ArticleCellTitle fontClass={FontClass.ContentH5} isDark />
            <ArticleCellTimestamp textColor={Colors.gray_03} />
          </View>
        </View>
        {showImage && <ArticleCellRelatedArticles count={1} isBreaking />}
      </ArticleCellContent>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  headlineColumn: { flex: 1, paddingHorizontal: baseMargin },
  box: { marginHorizontal: isTablet() ? 0 : baseMargin },
  content: { paddingVertical: margins.large },
  rounded: { borderRadius: 4 },
  thumbnail: { marginRight: baseMargin },
  column: { flex: 1 },
});
