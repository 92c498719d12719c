import { useNavigation, useScrollToTop } from "@react-navigation/native";
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { List, type ListHandle } from "@/design/components/List/List";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";
import { TestIds } from "@/design/testIds/kit";
import { useTheme } from "@/design/theme/useTheme";
import { afterInteractions } from "@/platform/system/interactions";
import { LazyPlace } from "@/platform/views/lazyPlace";
import { ScrollAnchorContext } from "@/teasers/components/ArticleCellParts/ScrollAnchorContext";
import { useKeepPlace } from "@/teasers/components/FeedList/useKeepPlace";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { type Box, useViewability, ViewabilityContext } from "@/teasers/viewability";
import { NewsOverviewSkeletonLoader } from "../../components/NewsOverviewSkeletonLoader/NewsOverviewSkeletonLoader";
import { arrangeNews, type NewsRow } from "../../model/arrangeNews";
import { NewsBlock, type NewsBlockActions } from "./blocks/NewsBlock";
import { PuzzleBlock } from "./blocks/PuzzleBlock";

/**
 * Pressing the News tab scrolls the home page to the top if it is scrolled down by more than this
 * many points.
 */
const SCROLLED = 10;
/**
 * The home page initially renders only one list row, because its header fills most of the screen.
 */
const FIRST_ROWS = 1;

const keyOf = ({ item }: NewsRow) => item.urn;
/** The height that is reserved for the puzzle block until the reader scrolls near it. */
const FOOTER_HEIGHT = 180;
const footer = (
  <LazyPlace ahead={0.5} height={FOOTER_HEIGHT}>
    <PuzzleBlock />
  </LazyPlace>
);

/**
 * A block of the home page counts as visible when it covers half of the viewport or is fully inside
 * it.
 */
const coversHalf = (block: Box, page: Box) => {
  const height = Math.min(block.bottom, page.bottom) - Math.max(block.top, page.top);
  return height > 0 && (height >= page.height / 2 || height >= block.height);
};

type NewsListProps = NewsBlockActions & {
  newsItems: readonly NewsItem[];
  header: ReactNode;
  /** True until the home feed has loaded for the first time. */
  isLoading: boolean;
  /** True while a refresh that the reader started is running. */
  isReloading: boolean;
  isLandscape: boolean;
  onRefresh: () => void;
  testID: string;
};

/** The scrolling list of the home page's blocks. */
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
    // The home feed is refreshed only after the switch to the News tab has finished.
    afterInteractions(onRefresh);
  });

  const viewability = useViewability(frame, coversHalf);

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
      <ViewabilityContext value={viewability}>
        <ScrollAnchorContext value={text}>
          <List
            ref={list}
            // The list has an opaque background, because browsers otherwise repaint it while
            // scrolling.
            style={{ backgroundColor: screen }}
            onScroll={() => {
              onScroll();
              viewability.check();
            }}
            onContentSizeChange={viewability.check}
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
            // All blocks of the home page stay mounted, so that none reloads when the reader
            // scrolls back.
            initialNumToRender={FIRST_ROWS}
            windowSize={Math.max(rows.length, 1)}
            showsVerticalScrollIndicator={false}
            testID={testID + TestIds.newsOverview.flatList}
          />
        </ScrollAnchorContext>
      </ViewabilityContext>
    </View>
  );
}

/** Calls `onPress` whenever the News tab in the bottom bar is pressed, from any screen. */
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
