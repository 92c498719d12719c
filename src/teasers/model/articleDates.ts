import { isSameMinute } from "date-fns/isSameMinute";
import type { ArticleTimes } from "@/content/model/article/Article";
import { formatDateTime, fullDateArticle, updatedDateArticle } from "@/design/formats/dates";

/** When an article was made, and when it was changed unless that was in the same minute. */
export function articleDates({ createdOn, updatedOn }: ArticleTimes, today: string) {
  const created = fullDateArticle(createdOn, today);
  const isChanged = createdOn && updatedOn && !isSameMinute(createdOn, updatedOn);
  return { created, updated: isChanged ? updatedDateArticle(updatedOn, createdOn, today) : "" };
}

/** The stored label was true on the day of its storing. */
export const cellTime = ({ updatedOn, timestamp = "" }: ArticleTimes, today: string): string =>
  (updatedOn && formatDateTime(updatedOn, today)) || timestamp;
