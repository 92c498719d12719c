import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SnowplowArticleSource, SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { NewsSection } from "@/content/model/article/Article";
import type { SubFeed } from "@/content/model/feed/NewsItem";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { Cta } from "@/design/components/Cta/Cta";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { useNavigation } from "@/navigation/useNavigation";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import { ArticleStrip } from "../../components/ArticleStrip/ArticleStrip";
import { routeByFeedUrn } from "../../model/categories";

const WIDEST_TEASER = 700;
const { base, xlarge } = Metrics.margins;

/** The latest of one category, and the way to all of it. */
export function MireloSubfeed({ subfeed, urn: feedUrn }: { subfeed: SubFeed; urn: string }) {
  const { width } = useWindowDimensions();
  const navigation = useNavigation();
  const [first, ...others] = subfeed.newsItems.filter(({ urn }) => isUrnType(urn, UrnType.ARTICLE));
  if (!first) return null;

  const route = routeByFeedUrn.get(feedUrn);
  const open = (urn: string) =>
    navigation.navigate("Article", {
      urn,
      articleUrns: [first, ...others].map((item) => item.urn),
      source: SnowplowArticleSource.MIRELO,
      action: SnowplowTransitionTypes.MIRELO_FEED_SUBFEED_CLICK,
    });
  return (
    <View style={styles.block}>
      <MireloText
        role="heading"
        aria-level={2}
        fontClass={MireloFontClass.MiniTitle}
        style={styles.title}
      >
        {subfeed.name}
      </MireloText>
      <ArticleCellContainer
        urn={first.urn}
        index={0}
        section={NewsSection.MIRELO}
        cellType={ArticleCellTypes.SubfeedTeaser}
        width={Math.min(width, WIDEST_TEASER)}
        hideBadges
        onPress={open}
      />
      {others.length > 0 && <ArticleStrip items={others} onPress={open} />}
      {route && (
        <Cta
          fullWidth
          title={`${i18n.t("mirelo.overview.subfeed.more")} ${subfeed.name}`}
          onPress={() => navigation.navigate(route)}
          style={styles.more}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", marginBottom: xlarge },
  title: { marginVertical: base, textAlign: "center", textTransform: "uppercase" },
  more: { marginTop: base },
});
