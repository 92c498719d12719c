import { StyleSheet, useWindowDimensions, View } from "react-native";
import { NewsSection } from "@/content/model/article/Article";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { Metrics } from "@/design/metrics";
import { shadow } from "@/design/shadow";
import { useTheme } from "@/design/theme/useTheme";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { Carousel } from "@/teasers/components/Carousel/Carousel";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";

type ArticleStripProps = { items: readonly NewsItem[]; onPress: (urn: string) => void };

/** A carousel of magazine article cards. */
export function ArticleStrip({ items, onPress }: ArticleStripProps) {
  const { width } = useWindowDimensions();
  const { carousel } = useTheme().mireloTheme.colors;
  return (
    <Carousel
      data={items}
      // The article carousel is no wider than its cards, so that a few cards are centred on a wide
      // page.
      width={Math.min(width, items.length * (cardWidth + base) + base)}
      style={styles.strip}
      renderItem={({ item, index }) =>
        [item].flat().map(({ urn }) => (
          <View key={urn} style={[styles.card, { backgroundColor: carousel }]}>
            <ArticleCellContainer
              urn={urn}
              index={index}
              section={NewsSection.MIRELO}
              cellType={ArticleCellTypes.Carousel}
              hideBadges
              hideSeparator
              onPress={onPress}
            />
          </View>
        ))
      }
    />
  );
}

const cardWidth = Metrics.articleCard.width;
const { base } = Metrics.margins;

const styles = StyleSheet.create({
  strip: { alignSelf: "center" },
  card: {
    ...shadow,
    shadowOpacity: 0.15,
    shadowRadius: 6,
    elevation: 4,
    width: cardWidth,
    borderRadius: 4,
  },
});
