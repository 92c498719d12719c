import { View } from "react-native";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import type { SubFeed } from "@/content/model/feed/NewsItem";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { i18n } from "@/design/texts/i18n";
import { useTheme } from "@/design/theme/useTheme";
import { addressOf } from "@/navigation/links/screenAddresses";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { BlockHeader } from "@/teasers/components/BlockHeader/BlockHeader";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import type { ArticlePress } from "@/teasers/model/ArticlePress";

const MOST_OPINIONS = 3;

type OpinionBlockProps = {
  urn: string;
  subFeed?: SubFeed;
  width: number;
  testID: string;
  onArticlePress: ArticlePress;
  navigateToOpinionFeed: () => void;
};

/**
 * Lists the newest opinion articles. A reader who opens one can swipe only to the others listed.
 */
export function OpinionBlock({
  urn,
  subFeed,
  width,
  testID,
  onArticlePress,
  navigateToOpinionFeed,
}: OpinionBlockProps) {
  const { screen } = useTheme().mainTheme.colors;
  if (!subFeed || !isUrnType(urn, UrnType.OPINION_FEED)) return null;
  const articleUrns = subFeed.newsItems.slice(0, MOST_OPINIONS).map((item) => item.urn);
  const open: ArticlePress = (article, options) =>
    onArticlePress(article, {
      ...options,
      transitionType: SnowplowTransitionTypes.HOMEPAGE_FEED_OPINION_CLICK,
      articleUrns,
    });
  return (
    <View>
      <BlockHeader
        title={subFeed.name}
        ctaText={i18n.t("news.opinion.ctaTitle")}
        ctaHref={addressOf("Opinion")}
        ctaOnPress={navigateToOpinionFeed}
      />
      <View style={{ alignSelf: "center", backgroundColor: screen }}>
        {articleUrns.map((article, index) => (
          <ArticleCellContainer
            key={article}
            urn={article}
            cellType={ArticleCellTypes.Opinion}
            width={width}
            index={index}
            hideSeparator={index === 0}
            onPress={open}
            testID={testID}
          />
        ))}
      </View>
    </View>
  );
}
