import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { Metrics } from "@/design/metrics";
import { NewsTestIds } from "@/design/testIds/news";
import { FeedList } from "@/teasers/components/FeedList/FeedList";
import { TeaserCell } from "@/teasers/components/TeaserCell/TeaserCell";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { MostReadHeader } from "./MostReadHeader";
import { Rank } from "./Rank";

const ids = NewsTestIds.mostRead;

type NewsMostReadProps = {
  mostReadNews: readonly NewsItem[];
  navigateToArticle: ArticlePress;
  onRefresh: () => void;
  isRefreshing: boolean;
};

export function NewsMostRead({
  mostReadNews,
  navigateToArticle,
  onRefresh,
  isRefreshing,
}: NewsMostReadProps) {
  const { width } = useWindowDimensions();
  return (
    <FeedList
      section="News"
      data={mostReadNews}
      keyExtractor={({ urn }) => urn}
      renderItem={({ item: { urn, position }, index }) => (
        <View style={styles.row}>
          <Rank value={position} testID={ids.number + index} style={styles.rank} />
          <View style={styles.teaser}>
            <TeaserCell
              urn={urn}
              index={index}
              cellType={ArticleCellTypes.Small}
              width={width}
              imageWidth={Metrics.safeTabletWidth / 5}
              hideSeparator={index === 0}
              hideSkeletonLoader
              testID={ids.articleCell}
              onArticlePress={navigateToArticle}
              onBlogPress={navigateToArticle}
            />
          </View>
        </View>
      )}
      header={<MostReadHeader />}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      testID={ids.flatlist}
    />
  );
}

const styles = StyleSheet.create({
  // The teaser lies over its rank, and the row is high enough for both.
  row: { flexDirection: "row", justifyContent: "flex-end" },
  rank: { marginTop: 27, marginRight: 10 },
  teaser: { width: "100%", marginLeft: "-100%" },
});
