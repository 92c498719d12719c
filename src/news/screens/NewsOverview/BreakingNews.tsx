import { StyleSheet, View } from "react-native";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { BlogArticleCell } from "@/teasers/components/BlogArticleCell/BlogArticleCell";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import type { ArticlePress } from "@/teasers/model/ArticlePress";

const { baseMargin, margins } = Metrics;

/**
 * Chooses the teaser layout of a breaking news item from its feed position: a headline for the top
 * position, otherwise a small teaser.
 */
function breakingLook(position: number, index: number) {
  if (position === -2) return { cellType: ArticleCellTypes.BreakingHeadline, hideSeparator: true };
  const showImage = position === -3 || position === -4;
  const cellType = ArticleCellTypes.BreakingSmall;
  return { cellType, showImage, hideSeparator: showImage && index === 0 };
}

type BreakingNewsProps = {
  breakingItems: readonly NewsItem[];
  onArticlePress: ArticlePress;
  onBlogPress: ArticlePress;
};

export function BreakingNews({ breakingItems, onArticlePress, onBlogPress }: BreakingNewsProps) {
  const { breakingBackground } = useTheme().mainTheme.colors;
  const { item: width } = useColumnWidth();
  return (
    <View style={[styles.box, { backgroundColor: breakingBackground }]}>
      <View style={!isTablet() && [styles.column, { width: width - 2 * baseMargin }]}>
        <View style={styles.label}>
          <StyledText
            role="heading"
            fontClass={FontClass.UiLabel2}
            color={Colors.white}
            selectable={false}
            style={styles.capitals}
          >
            {i18n.t("news.breakingNews")}
          </StyledText>
        </View>
        <View style={!isTablet() && styles.frame}>
          {breakingItems.map(({ urn, type, position }, index) => {
            const cell = { urn, index, width, ...breakingLook(position, index) };
            const isBlog = type === NewsItemType.BLOG || type === NewsItemType.LIVE_BLOG;
            return isBlog ? (
              <BlogArticleCell key={urn} {...cell} onPress={onBlogPress} />
            ) : (
              <ArticleCellContainer key={urn} {...cell} onPress={onArticlePress} />
            );
          })}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingVertical: baseMargin,
    paddingHorizontal: isTablet() ? (margins.xlarge + 2 * baseMargin) / 2 : baseMargin,
  },
  // The breaking news is centred, because its teasers are narrower than a phone in landscape.
  column: { alignSelf: "center" },
  label: {
    alignSelf: "flex-start",
    paddingHorizontal: margins.xsmall,
    paddingVertical: 6,
    backgroundColor: Colors.breakingRed,
  },
  capitals: { textTransform: "uppercase" },
  // The negative margin cancels the width of the border around the breaking news, so that the
  // teasers inside keep their full width.
  frame: { margin: -1, borderWidth: 1, borderColor: Colors.transparent_white },
});
