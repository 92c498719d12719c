import type { Ref } from "react";
import { StyleSheet, View } from "react-native";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { useToday } from "@/design/hooks/useToday";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { NewsTestIds } from "@/design/testIds/news";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { groupByDay, TimelineDay } from "../../model/groupByDay";
import { FeedList, type FeedListHandle } from "../FeedList/FeedList";
import { NewsTimelineCell } from "./NewsTimelineCell";

const ids = NewsTestIds.newsTimeline;
const FIRST_ROWS = 12;

const titles = {
  [TimelineDay.TODAY]: "news.newsTimeline.today",
  [TimelineDay.YESTERDAY]: "news.newsTimeline.yesterday",
  [TimelineDay.EARLIER]: "news.newsTimeline.earlier",
} as const;

type Row = Partial<Pick<NewsItem, "urn" | "updatedOn">> & {
  key: string;
  day: TimelineDay;
  index: number;
  isLast: boolean;
};

/** Flattens the news timeline into one list of day headers (without a URN) and articles. */
const toRows = (feed: readonly NewsItem[], today: string): Row[] =>
  groupByDay(feed, new Date(today)).flatMap(({ day, items }, section) => [
    { key: `day_${section}`, day, index: -1, isLast: false },
    ...items.map(({ urn, updatedOn }, index) => ({
      key: urn,
      day,
      urn,
      updatedOn,
      index,
      isLast: index === items.length - 1,
    })),
  ]);

type NewsTimelineProps = {
  ref?: Ref<FeedListHandle>;
  /** The articles, sorted newest first. */
  mostRecentNews: readonly NewsItem[];
  navigateToArticle: (urn: string) => void;
  onRefresh: () => void;
  isReloading: boolean;
  /** Whether the news timeline is shown in the Markets tab rather than the News tab. */
  isMarketNews?: boolean;
};

/** A timeline of articles, sorted by their last update and grouped by day. */
export function NewsTimeline({
  ref,
  mostRecentNews,
  navigateToArticle,
  onRefresh,
  isReloading,
  isMarketNews = false,
}: NewsTimelineProps) {
  const today = useToday();
  return (
    <View style={styles.fill} testID={ids.view}>
      <FeedList
        ref={ref}
        section={isMarketNews ? "Market" : "News"}
        data={toRows(mostRecentNews, today)}
        keyExtractor={({ key }) => key}
        renderItem={({ item: { day, urn, updatedOn, index, isLast } }) =>
          urn ? (
            <NewsTimelineCell
              urn={urn}
              updatedOn={updatedOn}
              index={index}
              day={day}
              isLastItem={isLast}
              navigateToArticle={navigateToArticle}
            />
          ) : (
            <DayHeader day={day} />
          )
        }
        initialNumToRender={FIRST_ROWS}
        refreshing={isReloading}
        onRefresh={onRefresh}
      />
    </View>
  );
}

function DayHeader({ day }: { day: TimelineDay }) {
  const { inset2 } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.header, { backgroundColor: inset2 }]} testID={ids.sectionHeader + day}>
      <StyledText
        role="heading"
        fontClass={FontClass.UiBody2b}
        style={styles.title}
        testID={ids.sectionHeaderTitle + day}
      >
        {i18n.t(titles[day])}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { marginBottom: Metrics.baseMargin, paddingVertical: Metrics.margins.small },
  title: {
    ...readableColumn,
    paddingHorizontal: Metrics.baseMargin,
    textTransform: "uppercase",
  },
});
