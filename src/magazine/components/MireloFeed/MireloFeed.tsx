import type { ReactElement, ReactNode } from "react";
import { type ScrollViewProps, StyleSheet, View } from "react-native";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { isOfEarlierRun } from "@/core/http/queryClient";
import { useOnline } from "@/core/useOnline";
import { OfflineMessageBox } from "@/design/components/OfflineMessageBox/OfflineMessageBox";
import { isTablet } from "@/design/device";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { i18n } from "@/design/texts/i18n";
import { useTheme } from "@/design/theme/useTheme";
import { FeedList } from "@/teasers/components/FeedList/FeedList";
import { arrangeItems, isArticleItem } from "../../model/arrangeItems";
import type { MireloItem } from "../../model/MireloFeedMapper";
import type { MireloFeedQuery } from "../../queries/mireloFeeds";
import { MireloError } from "../MireloError/MireloError";
import { FeedAd } from "./FeedAd";
import { FeedArticles } from "./FeedArticles";

export type FeedBlocks = Partial<Record<NewsItemType, (item: MireloItem) => ReactNode>>;

type MireloFeedProps = {
  query: MireloFeedQuery;
  /** Stands there while the first answer is on its way. */
  skeleton: ReactElement;
  /** How to draw items that are neither articles nor ads; those of other kinds take no room. */
  blocks?: FeedBlocks;
  /** Told the article and all of the list. Without it there are none in this list. */
  onArticlePress?: (urn: string, articleUrns: string[]) => void;
  /** Phones draw every article alike, whatever its position. */
  isPlain?: boolean;
  header?: ReactNode;
  /** The header alone is shown. */
  isHidden?: boolean;
  onScroll?: ScrollViewProps["onScroll"];
};

/** A page of the magazine as its editors composed it. */
export function MireloFeed({
  query,
  skeleton,
  blocks = {},
  onArticlePress,
  isPlain = false,
  header,
  isHidden = false,
  onScroll,
}: MireloFeedProps) {
  const { background } = useTheme().mireloTheme.colors;
  const { data, error, dataUpdatedAt, isFetching, isPaused, isRefetching, refetch } = query;
  const isOnline = useOnline();
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);

  const draws = (item: MireloItem) => {
    if (item.type === NewsItemType.ADVERTISEMENT) return true;
    return isArticleItem(item) ? Boolean(onArticlePress) : Boolean(item.type && blocks[item.type]);
  };
  // At the start of the app the last run's list is better than none.
  const isReadable = !error || isOfEarlierRun(dataUpdatedAt);
  const items = (isReadable && data?.filter(draws)) || [];
  const articleUrns = items.filter(isArticleItem).map(({ urn }) => urn);

  const rest = isFetching ? (
    skeleton
  ) : (
    <MireloError isOffline={isPaused} onActionPress={() => refetch()} />
  );
  return (
    <View style={styles.fill}>
      <FeedList
        data={isHidden ? [] : arrangeItems(items, isTablet())}
        keyExtractor={({ urn }) => urn}
        renderItem={({ item: row }) => {
          const [first] = row.items;
          const firstIndex = items.indexOf(first);
          const above: MireloItem | undefined = items[firstIndex - 1];
          if (onArticlePress && isArticleItem(first)) {
            return (
              <FeedArticles
                row={row}
                firstIndex={firstIndex}
                hideSeparator={!above || !isArticleItem(above)}
                isPlain={isPlain}
                onPress={(urn) => onArticlePress(urn, articleUrns)}
              />
            );
          }
          if (first.advertisement)
            return <FeedAd ad={first.advertisement} isOnHold={isRefetching} />;
          return <>{first.type && blocks[first.type]?.(first)}</>;
        }}
        header={header}
        ListEmptyComponent={isHidden ? undefined : rest}
        refreshing={isRefetchingByUser && !isPaused}
        onRefresh={refetchByUser}
        onScroll={onScroll}
        contentContainerStyle={styles.content}
        backgroundColor={background}
      />
      {items.length > 0 && (!isOnline || error) && (
        <OfflineMessageBox
          onRefresh={refetchByUser}
          failure={isOnline ? i18n.t("errors.general.description") : undefined}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
