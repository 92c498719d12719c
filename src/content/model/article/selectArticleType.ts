import { copyDeepProperty } from "@/core/mapping/properties";
import { detectUrnType, UrnType } from "@/core/mapping/urn";
import { NewsItemType } from "../feed/NewsItemType";

/** The first of these that an entry holds tells its kind. */
const kindsByKey = [
  ["advertisement", NewsItemType.ADVERTISEMENT],
  ["breaking", NewsItemType.BREAKING],
  ["html", NewsItemType.HTML],
  ["feed", NewsItemType.SUBFEED],
  ["podcast", NewsItemType.PODCAST],
  ["articleBlock", NewsItemType.ARTICLE_BLOCK],
  [["extraParameters", "redirectUrl"], NewsItemType.MULTIMEDIA],
  ["cartoons", NewsItemType.CARTOON],
  ["videoPlaylist", NewsItemType.VIDEO_PLAYLIST],
] as const;

const kindsByUrn = new Map([
  [UrnType.BLOG, NewsItemType.BLOG],
  [UrnType.ARTICLE, NewsItemType.ARTICLE],
  [UrnType.RECOMMENDED, NewsItemType.RECOMMENDED_NEWS_CAROUSEL],
]);

/** Nothing for an entry that this app does not know. */
export function selectArticleType(
  entry: unknown,
  ignoreHeadlines: boolean,
): NewsItemType | undefined {
  const kind = kindsByKey.find(([path]) => copyDeepProperty(entry, path));
  if (kind) return kind[1];
  if (!ignoreHeadlines && copyDeepProperty(entry, "position") === 1) return NewsItemType.HEADLINE;
  return kindsByUrn.get(detectUrnType(copyDeepProperty(entry, "urn") as string | undefined));
}
