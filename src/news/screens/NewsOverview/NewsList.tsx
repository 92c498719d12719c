import { useNavigation, useScrollToTop } from "@react-navigation/native";
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { type FlatList, StyleSheet, View, type ViewToken } from "react-native";
import type { NewsItem } from "@/content/model/NewsItem";
import { NewsItemType } from "@/content/model/NewsItemType";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { List } from "@/design/components/List/List";
import { TestIds } from "@/design/kitTestIds";
import { useTheme } from "@/design/theme/useTheme";
import { PlaceContext } from "@/teasers/components/ArticleCellParts/PlaceContext";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { NewsOverviewSkeletonLoader } from "../../components/NewsOverviewSkeletonLoader/NewsOverviewSkeletonLoader";
import { PuzzleBlock } from "../../components/PuzzleBlock/PuzzleBlock";
import type { RecommendedNewsHandle } from "../../components/RecommendedNewsCarousel/RecommendedNewsCarousel";
import type { VideoCarouselHandle } from "../../components/VideoCarousel/VideoCarousel";
import { arrangeNews, type NewsRow } from "../../model/arrangeNews";
import { NewsBlock, type NewsBlockActions } from "./NewsBlock";
import { useColumnWidth } from "./useColumnWidth";
import { useKeepPlace } from "./useKeepPlace";

/** Points from which on a press on the News tab leads back to the top. */
const SCROLLED = 10;
const FIRST_ROWS = 2;
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 50, minimumViewTime: 1000 };

const keyOf = ({ item }: NewsRow) => item.urn;
const footer = <PuzzleBlock />;

type NewsListProps = NewsBlockActions & {
  newsItems: readonly NewsItem[];
  header: ReactNode;
  /** There is nothing to show yet. */
  isLoading: boolean;
  /** The reader has asked for newer news. */
  isReloading: boolean;
  isLandscape: boolean;
  onRefresh: () => void;
  testID: string;
};

/** The home page's blocks, one below the other. */
export function NewsList({ isLoading, ...list }: NewsListProps) {
  const { item } = useColumnWidth();
  if (!isLoading) return <LoadedNewsList {...list} />;
  return (
    <View style={styles.skeleton}>
      <NewsOverviewSkeletonLoader width={item} />
    </View>
  );
}

function LoadedNewsList({
  newsItems,
  header,
  isReloading,
  isLandscape,
  onRefresh,
  testID,
  onArticlePress,
  onBlogPress,
  navigateToMostRecent,
  navigateToOpinionFeed,
}: Omit<NewsListProps, "isLoading">) {
  const { column, item: itemWidth } = useColumnWidth();
  const { screen } = useTheme().mainTheme.colors;
  const list = useRef<FlatList<NewsRow>>(null);
  const recommended = useRef<RecommendedNewsHandle>(null);
  const videos = useRef<VideoCarouselHandle>(null);
  const { frame, start, text, getOffset, remember, onScroll } = useKeepPlace(list);
  useScrollToTop(list);
  useNewsTabPress(() => {
    if (getOffset() < SCROLLED) return;
    list.current?.scrollToOffset({ offset: 0, animated: true });
    onRefresh();
  });

  // The list keeps the first callback that it gets.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ changed }: { changed: ViewToken<NewsRow>[] }) => {
        for (const { item: row, isViewable } of changed) {
          const { urn, type } = row.item;
          if (isViewable && isUrnType(urn, UrnType.RECOMMENDED)) recommended.current?.trackInView();
          if (type === NewsItemType.VIDEO_PLAYLIST) videos.current?.trackVisibility(isViewable);
        }
      },
  );

  const openFrom =
    (open: ArticlePress): ArticlePress =>
    (urn, options) => {
      remember();
      open(urn, options);
    };
  const pressArticle = openFrom(onArticlePress);
  const pressBlog = openFrom(onBlogPress);

  const rows = arrangeNews(newsItems);
  return (
    <View ref={frame} style={styles.fill} testID={testID + TestIds.newsOverview.view}>
      <PlaceContext value={text}>
        <List
          ref={list}
          // Only over an opaque ground browsers scroll without drawing anew.
          style={{ backgroundColor: screen }}
          onScroll={onScroll}
          data={rows}
          keyExtractor={keyOf}
          renderItem={({ item: row, index }) => (
            <NewsBlock
              row={row}
              index={index}
              columnWidth={column}
              itemWidth={itemWidth}
              isLandscape={isLandscape}
              testID={testID}
              recommended={recommended}
              videos={videos}
              onArticlePress={pressArticle}
              onBlogPress={pressBlog}
              navigateToMostRecent={navigateToMostRecent}
              navigateToOpinionFeed={navigateToOpinionFeed}
            />
          )}
          ListHeaderComponent={<View ref={start}>{header}</View>}
          ListFooterComponent={footer}
          contentContainerStyle={[styles.column, { width: column }]}
          refreshing={isReloading}
          onRefresh={onRefresh}
          // All blocks stay, so that none has to load again on the way back.
          initialNumToRender={FIRST_ROWS}
          windowSize={Math.max(rows.length, 1)}
          viewabilityConfig={VIEWABILITY}
          onViewableItemsChanged={onViewableItemsChanged}
          showsVerticalScrollIndicator={false}
          testID={testID + TestIds.newsOverview.flatList}
        />
      </PlaceContext>
    </View>
  );
}

/** Every press on the News tab of the bar at the foot, wherever the reader is. */
function useNewsTabPress(onPress: () => void) {
  const section = useNavigation().getParent();
  const press = useEffectEvent(onPress);
  useEffect(() => section?.addListener("tabPress" as never, () => press()), [section]);
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  skeleton: { flex: 1, alignItems: "center", overflow: "hidden" },
  column: { alignSelf: "center" },
});
