import { cellTime } from "./articleDates";

const updatedOn = new Date(2026, 0, 1, 5, 30).toISOString();

test.each([
  ["of today", { updatedOn, timestamp: "05:30" }, "Thu Jan 01 2026", "05:30"],
  ["of yesterday", { updatedOn, timestamp: "05:30" }, "Fri Jan 02 2026", "01/01 05:30"],
  ["without an update time", { timestamp: "05:30" }, "Fri Jan 02 2026", "05:30"],
  ["without any time", {}, "Fri Jan 02 2026", ""],
])("the time of an article %s", (_name, article, today, expected) => {
  expect(cellTime(article, today)).toBe(expected);
});
