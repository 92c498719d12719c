import type { NewsItem } from "@/content/model/feed/NewsItem";
import { groupByDay, TimelineDay } from "./groupByDay";

const { TODAY, YESTERDAY, EARLIER } = TimelineDay;
const now = new Date(2026, 2, 1, 9);

/**
 * Builds a test article for each given number of days, last updated that many days ago at 00:30.
 * Each article's URN is its index in the list.
 */
const feedOf = (days: readonly number[]) =>
  days.map((ago, position): NewsItem => {
    const updatedOn = new Date(2026, 2, 1 - ago, 0, 30).toISOString();
    return { urn: String(position), position, updatedOn };
  });

test.each([
  [
    "days change at local midnight",
    [0, 1, 2],
    [
      [TODAY, "0"],
      [YESTERDAY, "1"],
      [EARLIER, "2"],
    ],
  ],
  [
    "consecutive older days share a section",
    [0, 3, 4, 5],
    [
      [TODAY, "0"],
      [EARLIER, "123"],
    ],
  ],
  [
    "articles of the same day share a section",
    [0, 2, 0, 3],
    [
      [TODAY, "02"],
      [EARLIER, "13"],
    ],
  ],
  [
    "a recent day between older days splits their section",
    [4, 0, 3],
    [
      [EARLIER, "0"],
      [TODAY, "1"],
      [EARLIER, "2"],
    ],
  ],
  [
    "tomorrow is not today",
    [-1, 0],
    [
      [EARLIER, "0"],
      [TODAY, "1"],
    ],
  ],
  ["nothing", [], []],
])("sections of a timeline: %s", (_name, days, expected) => {
  const sections = groupByDay(feedOf(days), now);
  expect(sections.map(({ day, items }) => [day, items.map(({ urn }) => urn).join("")])).toEqual(
    expected,
  );
});
