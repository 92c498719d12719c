import type { NewsItem } from "@/content/model/feed/NewsItem";
import { FORMAT_DATE, formatDate } from "@/design/formats/dates";

/** The day sections into which the news timeline is grouped. */
export enum TimelineDay {
  TODAY = 0,
  YESTERDAY = 1,
  EARLIER = 2,
}

type DaySection = { day: TimelineDay; items: NewsItem[] };

const { TODAY, YESTERDAY, EARLIER } = TimelineDay;

/**
 * Groups articles by day in the local time zone. Articles from before yesterday share a section
 * instead of getting one per day.
 */
export function groupByDay(feed: readonly NewsItem[], now: Date): DaySection[] {
  const dayBefore = new Date(now);
  dayBefore.setDate(now.getDate() - 1);
  const known = new Map([
    [formatDate(now, FORMAT_DATE), TODAY],
    [formatDate(dayBefore, FORMAT_DATE), YESTERDAY],
  ]);
  const byDate = new Map<string, NewsItem[]>();
  for (const item of feed) {
    const date = formatDate(item.updatedOn ?? "", FORMAT_DATE);
    byDate.set(date, [...(byDate.get(date) ?? []), item]);
  }

  const sections: DaySection[] = [];
  for (const [date, items] of byDate) {
    const day = known.get(date) ?? EARLIER;
    const last = sections.at(-1);
    if (day === EARLIER && last?.day === EARLIER) last.items.push(...items);
    else sections.push({ day, items });
  }
  return sections;
}
