import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { ArticleCellTypes } from "../../model/ArticleCellTypes";
import { ArticleCellBadges } from "../ArticleCellParts/ArticleCellBadges";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellImage } from "../ArticleCellParts/ArticleCellImage";
import { ArticleCellIssues } from "../ArticleCellParts/ArticleCellIssues";
import { ArticleCellRelatedArticles } from "../ArticleCellParts/ArticleCellRelatedArticles";
import { ArticleCellSeparator } from "../ArticleCellParts/ArticleCellSeparator";
import { ArticleCellSource } from "../ArticleCellParts/ArticleCellSource";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import { ArticleCellTitle } from "../ArticleCellParts/ArticleCellTitle";
import { type CellLayoutProps, weekendGradient } from "./CellLayout";

const { Small, MarketSmall, ListSmall, MinimalSmall, BookmarkSmall, ProfileSmall } =
  ArticleCellTypes;
const withReadAlso = new Set([Small, MarketSmall, ListSmall]);
/**
 * These article teaser layouts keep their lines of text close together. The other layouts spread
 * the lines over the teaser's height.
 */
const compact = new Set([Small, MarketSmall, MinimalSmall, BookmarkSmall, ProfileSmall]);

/** The default list cell, with a thumbnail beside the text and a separator above. */
export function RowCell(props: CellLayoutProps) {
  const { article, cellType, width, index, fontStyle, imageWidth, hideSeparator, style } = props;
  const isReaders = cellType === BookmarkSmall || cellType === ProfileSmall;
  const isBookmark = cellType === BookmarkSmall;
  const hasSeparator = isReaders ? index !== 0 : !hideSeparator;
  return (
    <View style={[styles.box, { width }, style]}>
      {hasSeparator && <ArticleCellSeparator />}
      <ArticleCellContent
        icon={isBookmark ? Icons.BookmarkFilled : undefined}
        onIconPress={props.onClosePress}
        style={styles.content}
      >
        <View style={styles.row}>
          <ArticleCellImage
            width={imageWidth ?? width / 5}
            fallbackHeight={0}
            gradient={weekendGradient(article)}
            useSearchPlaceholderImage={props.useSearchPlaceholderImage}
            imageStyle={styles.rounded}
            style={styles.thumbnail}
          />
          <View style={[styles.column, !compact.has(cellType) && styles.spread]}>
            <View>
              <ArticleCellBadges />
              <ArticleCellTitle
                fontClass={fontStyle ?? FontClass.ContentH4}
                numberOfLines={cellType === ListSmall ? 3 : undefined}
              />
            </View>
            {cellType === MarketSmall && <ArticleCellIssues />}
            {cellType === ProfileSmall ? (
              <View style={styles.meta}>
                <ArticleCellTimestamp />
                <ArticleCellSource style={styles.source} />
              </View>
            ) : (
              <ArticleCellTimestamp />
            )}
            {isReaders && <ArticleCellIssues />}
          </View>
        </View>
        {withReadAlso.has(cellType) && <ArticleCellRelatedArticles count={1} />}
      </ArticleCellContent>
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser's scroll bar can make the list narrower than the window.
  box: { maxWidth: "100%", paddingHorizontal: Metrics.baseMargin },
  content: { paddingVertical: Metrics.margins.large },
  row: { flexDirection: "row" },
  rounded: { borderRadius: 4 },
  thumbnail: { marginRight: Metrics.baseMargin },
  column: { flex: 1 },
  spread: { justifyContent: "space-between" },
  meta: { flexDirection: "row", alignItems: "flex-start", gap: Metrics.margins.small },
  source: { flex: 1, marginTop: Metrics.margins.xsmall },
});
