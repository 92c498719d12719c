import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowArticleSource, SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";
import { NavigationService } from "@/navigation/navigationService";
import { usePageView } from "@/navigation/usePageView";
import { HtmlCell } from "@/teasers/components/HtmlCell/HtmlCell";
import { MireloArticleBlock } from "../../components/MireloArticleBlock/MireloArticleBlock";
import { type FeedBlocks, MireloFeed } from "../../components/MireloFeed/MireloFeed";
import { MireloSkeletonLoader } from "../../components/MireloSkeletonLoader/MireloSkeletonLoader";
import { useMireloOverview } from "../../queries/mireloFeeds";
import { MireloInsert } from "./MireloInsert";
import { MireloSubfeed } from "./MireloSubfeed";

/** The index of the article on the magazine's home page that is followed by extra space. */
const SPACED_INDEX = 6;

/** The magazine's home page. */
export function MireloOverviewScreen() {
  const { width } = useWindowDimensions();
  const { text } = useTheme().mireloTheme.colors;
  const query = useMireloOverview();
  usePageView(SnowplowPage.MIRELO);

  const blocks: FeedBlocks = {
    [NewsItemType.MIRELO_GUIDE]: () => <MireloInsert />,
    [NewsItemType.HTML]: ({ html }) =>
      html && (
        <View style={styles.html}>
          <HtmlCell html={html} maxWidth={width} color={text.body} />
        </View>
      ),
    [NewsItemType.ARTICLE_BLOCK]: ({ articleBlock }) => (
      <MireloArticleBlock articleBlock={articleBlock} />
    ),
    [NewsItemType.SUBFEED]: ({ urn, subFeed }) =>
      subFeed && <MireloSubfeed subfeed={subFeed} urn={urn} />,
  };
  return (
    <MireloFeed
      query={query}
      skeleton={<MireloSkeletonLoader />}
      blocks={blocks}
      spacedIndex={SPACED_INDEX}
      onArticlePress={(urn, articleUrns) =>
        NavigationService.navigate("Article", {
          urn,
          articleUrns,
          source: SnowplowArticleSource.MIRELO,
          action: SnowplowTransitionTypes.MIRELO_FEED_CLICK,
        })
      }
    />
  );
}

const styles = StyleSheet.create({ html: { marginBottom: Metrics.margins.xlarge } });
