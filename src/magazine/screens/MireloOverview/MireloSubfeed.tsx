import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SnowplowArticleSource, SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { NewsSection } from "@/content/model/article/Article";
import type { SubFeed } from "@/content/model/feed/NewsItem";
import { Metrics } from "@/design/metrics";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import { ArticleStrip } from "../../components/ArticleStrip/ArticleStrip";
import { Subfeed } from "../../components/Subfeed/Subfeed";

const WIDEST_TEASER = 700;
const { base, xlarge } = Metrics.margins;

/** Shows a category's latest articles as one large teaser with a carousel below it. */
export function MireloSubfeed({ subfeed, urn: feedUrn }: { subfeed: SubFeed; urn: string }) {
  const { width } = useWindowDimensions();
  return (
    <Subfeed
      {...subfeed}
      urn={feedUrn}
      titleClass={MireloFontClass.MiniTitle}
      source={SnowplowArticleSource.MIRELO}
      action={SnowplowTransitionTypes.MIRELO_FEED_SUBFEED_CLICK}
      style={styles.block}
    >
      {([first, ...others], open) => (
        <View style={styles.articles}>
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
        </View>
      )}
    </Subfeed>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: base, marginBottom: xlarge },
  articles: { alignItems: "center", marginBottom: base },
});
