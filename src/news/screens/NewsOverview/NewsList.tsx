import { useFocusEffect, useNavigation, useScrollToTop } from "@react-navigation/native";
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { List, type ListHandle } from "@/design/components/List/List";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";
import { TestIds } from "@/design/testIds/kit";
import { useTheme } from "@/design/theme/useTheme";
import { afterInteractions } from "@/platform/system/interactions";
import { LazyPlace } from "@/platform/views/lazyPlace";
import { PlaceContext } from "@/teasers/components/ArticleCellParts/PlaceContext";
import { useKeepPlace } from "@/teasers/components/FeedList/useKeepPlace";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { type Box, SightContext, useSightings } from "@/teasers/sightings";
import { NewsOverviewSkeletonLoader } from "../../components/NewsOverviewSkeletonLoader/NewsOverviewSkeletonLoader";
import { arrangeNews, type NewsRow } from "../../model/arrangeNews";
import { NewsBlock, type NewsBlockActions } from "./blocks/NewsBlock";
import { PuzzleBlock } from "./blocks/PuzzleBlock";

/** Points from which on a press on the News tab leads back to the top. */
const SCROLLED = 10;
/** With the headline above it, and often more, it fills the screen. */
const FIRST_ROWS = 1;

const keyOf = ({ item }: NewsRow) => item.urn;
/** Kept free for the puzzles until the reader comes near. */
const FOOTER_HEIGHT = 180;
const footer = (
  <LazyPlace ahead={0.5} height={FOOTER_HEIGHT}>
    <PuzzleBlock />
  </LazyPlace>
);

/** A block counts as seen when it takes half of the page, or is there as a whole. */
const coversHalf = (block: Box, page: Box) => {
  const height = Math.min(block.bottom, page.bottom) - Math.max(block.top, page.top);
  return height > 0 && (height >= page.height / 2 || height >= block.height);
};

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
  const list = useRef<ListHandle>(null);
  const { frame, start, text, remember, getOffset, onScroll } = useKeepPlace(list);
  useScrollToTop(list);
  useNewsTabPress(() => {
    if (getOffset() < SCROLLED) return;
    list.current?.scrollToOffset({ offset: 0, animated: true });
    // The section has to stand first.
    afterInteractions(onRefresh);
  });

  const sightings = useSightings(frame, coversHalf);
  useFocusEffect(sightings.look);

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
      <SightContext value={sightings}>
        <PlaceContext value={text}>
          <List
            ref={list}
            // Only over an opaque ground browsers scroll without drawing anew.
            style={{ backgroundColor: screen }}
            onScroll={() => {
              onScroll();
              sightings.look();
            }}
            onContentSizeChange={sightings.look}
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
            showsVerticalScrollIndicator={false}
            testID={testID + TestIds.newsOverview.flatList}
          />
        </PlaceContext>
      </SightContext>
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
