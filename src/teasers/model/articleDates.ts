import { isSameMinute } from "date-fns/isSameMinute";
import type { ArticleTimes } from "@/content/model/Article";
import { fullDateArticle, updatedDateArticle } from "@/design/formats/dates";

/** When an article was made, and when it was changed unless that was in the same minute. */
export function articleDates({ createdOn, updatedOn }: ArticleTimes) {
  const created = fullDateArticle(createdOn);
  const isChanged = createdOn && updatedOn && !isSameMinute(createdOn, updatedOn);
  return { created, updated: isChanged ? updatedDateArticle(updatedOn, createdOn) : "" };
}
