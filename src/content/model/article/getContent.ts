import { type Json, transformOptional } from "@/core/mapping/optional";
import { copyDeepProperty } from "@/core/mapping/properties";
import { toText } from "@/core/mapping/toText";
import { formatDateTime, fullDate } from "@/design/formats/dates";
import type { ArticleTexts, ArticleTimes } from "./Article";

/**
 * Maps the text fields of an article or blog. The introduction becomes `intro` for a detail
 * response and `preview` for a teaser.
 */
export function getContent(json: Json, isDetail = false): Partial<ArticleTexts> {
  const introduction = isDetail ? "intro" : "preview";
  const { content } = json;
  if (!content) return { title: toText(json.title), [introduction]: toText(json.intro) };
  const read = (...path: string[]) => toText(copyDeepProperty(content, path));
  return {
    subTitle: read("subTitle"),
    superTitle: read("superTitle"),
    [introduction]: read("main", "intro"),
    title: read("main", "title"),
    mobileIntro: read("mobile", "intro"),
    mobileTitle: read("mobile", "title"),
  };
}

export function getTimeStamps(json: Json): ArticleTimes {
  const read = (name: string) => toText(copyDeepProperty(json.changeTracking, name));
  const updatedOn = read("updatedOn");
  return {
    timestamp: transformOptional(updatedOn, (time) => formatDateTime(time, new Date())),
    fullTimestamp: transformOptional(updatedOn, fullDate),
    updatedOn,
    createdOn: read("createdOn"),
    publishedOn: read("publishedOn"),
  };
}
