import { StyleSheet, useWindowDimensions, View } from "react-native";
import { NewsSection } from "@/content/model/article/Article";
import { AspectRatio } from "@/core/config/images";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { uniqueKeys } from "@/design/uniqueKeys";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import { THUMBNAIL, useCellWidth } from "../../cellSizes";
import type { MireloRow } from "../../model/arrangeItems";

const TITLE_LINES = 3;
/** Phones render the articles at these indexes of a magazine feed with a large image. */
const FIRST = 1;
const BIG = [3, 4];
const { base, xlarge } = Metrics.margins;

type FeedArticlesProps = {
  row: MireloRow;
  /** The index in the magazine feed of the first article in this row. */
  firstIndex: number;
  hideSeparator: boolean;
  isPlain: boolean;
  spacedIndex?: number;
  onPress: (urn: string) => void;
};

/**
 * Renders one row of articles. On tablets, an article alone in its row gets the headline layout.
 */
export function FeedArticles({
  row,
  firstIndex,
  hideSeparator,
  isPlain,
  spacedIndex,
  onPress,
}: FeedArticlesProps) {
  const { width } = useWindowDimensions();
  const { items, columns } = row;
  const keys = uniqueKeys(items, ({ urn }) => urn);
  // A single article between two blocks would look lost in a row made for three.
  const cellWidth = useCellWidth(items.length === 1 ? Math.min(columns, 2) : columns);

  const cellOf = (position: number, index: number) => {
    if (columns === 1 && (isTablet() || (position === FIRST && !isPlain))) {
      return { cellType: ArticleCellTypes.Headline, width, style: styles.headline };
    }
    if (columns === 2 || (BIG.includes(position) && !isPlain)) {
      return { cellType: ArticleCellTypes.Big, width: cellWidth };
    }
    const usual = { hideSkeletonLoader: true, style: index === spacedIndex && styles.spaced };
    if (columns > 1) return { ...usual, cellType: ArticleCellTypes.Big, width: cellWidth };
    return {
      ...usual,
      cellType: ArticleCellTypes.Small,
      width,
      imageWidth: THUMBNAIL,
      aspectRatio: AspectRatio._1_1,
      numberOfLinesTitle: TITLE_LINES,
    };
  };
  return (
    <View style={styles.row}>
      {items.map(({ urn, position }, index) => (
        <ArticleCellContainer
          key={keys[index]}
          urn={urn}
          index={firstIndex + index}
          section={NewsSection.MIRELO}
          hideBadges
          hideSeparator={hideSeparator}
          onPress={onPress}
          {...cellOf(position, firstIndex + index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: base },
  headline: { marginBottom: base },
  spaced: { marginBottom: xlarge },
});
