import { isSameMinute } from "date-fns/isSameMinute";
import type { ArticleTimes } from "@/content/model/article/Article";
import { formatDateTime, fullDateArticle, updatedDateArticle } from "@/design/formats/dates";

/** Formats an article's creation and update times. An update in the same minute is omitted. */
export function articleDates({ createdOn, updatedOn }: ArticleTimes, today: string) {
  const created = fullDateArticle(createdOn, today);
  const isChanged = createdOn && updatedOn && !isSameMinute(createdOn, updatedOn);
  return { created, updated: isChanged ? updatedDateArticle(updatedOn, createdOn, today) : "" };
}

/**
 * Formats the time shown in an article's cell. The article's preformatted `timestamp` text is only
 * a fallback, because a stored copy of that text is out of date a day later.
 */
export const cellTime = ({ updatedOn, timestamp = "" }: ArticleTimes, today: string): string =>
  (updatedOn && formatDateTime(updatedOn, today)) || timestamp;
