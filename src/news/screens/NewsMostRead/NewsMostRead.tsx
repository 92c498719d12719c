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
        <View>
          <Rank value={position} testID={ids.number + index} style={styles.rank} />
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
      )}
      header={<MostReadHeader />}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      testID={ids.flatlist}
    />
  );
}

const styles = StyleSheet.create({ rank: { position: "absolute", top: 27, right: 10 } });
