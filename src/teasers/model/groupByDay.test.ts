import type { NewsItem } from "@/content/model/feed/NewsItem";
import { groupByDay, TimelineDay } from "./groupByDay";

const { TODAY, YESTERDAY, EARLIER } = TimelineDay;
const now = new Date(2026, 2, 1, 9);

/** Articles named by their place, each changed so many days ago at half past midnight. */
const feedOf = (days: readonly number[]) =>
  days.map((ago, position): NewsItem => {
    const updatedOn = new Date(2026, 2, 1 - ago, 0, 30).toISOString();
    return { urn: String(position), position, updatedOn };
  });

test.each([
  [
    "by the reader's own midnight",
    [0, 1, 2],
    [
      [TODAY, "0"],
      [YESTERDAY, "1"],
      [EARLIER, "2"],
    ],
  ],
  [
    "older days in a row share one",
    [0, 3, 4, 5],
    [
      [TODAY, "0"],
      [EARLIER, "123"],
    ],
  ],
  [
    "a day never comes twice",
    [0, 2, 0, 3],
    [
      [TODAY, "02"],
      [EARLIER, "13"],
    ],
  ],
  [
    "what lies in between parts the older days",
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
