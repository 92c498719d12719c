import type { Json } from "@/core/mapping/optional";
import { copyDeepProperty, transformDeepProperty } from "@/core/mapping/properties";
import { formatDateTime, fullDate } from "@/design/formats/dates";
import type { ArticleTexts, ArticleTimes } from "./Article";

type Unchecked<Fields> = { [Name in keyof Fields]?: unknown };

/**
 * Maps the text fields of an article or blog. The introduction becomes `intro` for a detail
 * response and `preview` for a teaser.
 */
export function getContent(json: Json, isDetail = false): Unchecked<ArticleTexts> {
  const introduction = isDetail ? "intro" : "preview";
  const { content } = json;
  if (!content) return { title: json.title, [introduction]: json.intro };
  const texts = {
    subTitle: copyDeepProperty(content, "subTitle"),
    superTitle: copyDeepProperty(content, "superTitle"),
    [introduction]: copyDeepProperty(content, ["main", "intro"]),
    title: copyDeepProperty(content, ["main", "title"]),
  };
  const mobile = copyDeepProperty(content, "mobile") as Json | undefined;
  return mobile ? { ...texts, mobileIntro: mobile.intro, mobileTitle: mobile.title } : texts;
}

export function getTimeStamps(json: Json): Unchecked<ArticleTimes> {
  const { changeTracking } = json;
  return {
    timestamp: transformDeepProperty(changeTracking, "updatedOn", formatDateTime),
    fullTimestamp: transformDeepProperty(changeTracking, "updatedOn", fullDate),
    updatedOn: copyDeepProperty(changeTracking, "updatedOn"),
    createdOn: copyDeepProperty(changeTracking, "createdOn"),
    publishedOn: copyDeepProperty(changeTracking, "publishedOn"),
  };
}
