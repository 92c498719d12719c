import { copyDeepProperty } from "@/core/mapping/properties";
import { detectUrnType, UrnType } from "@/core/mapping/urn";
import { NewsItemType } from "../feed/NewsItemType";

/** What an entry of any page may hold, the magazine's included. */
export const commonKinds = [
  ["advertisement", NewsItemType.ADVERTISEMENT],
  ["breaking", NewsItemType.BREAKING],
  ["html", NewsItemType.HTML],
  ["feed", NewsItemType.SUBFEED],
  ["podcast", NewsItemType.PODCAST],
  ["articleBlock", NewsItemType.ARTICLE_BLOCK],
  [["extraParameters", "redirectUrl"], NewsItemType.MULTIMEDIA],
] as const;

const newsKinds = [
  ...commonKinds,
  ["cartoons", NewsItemType.CARTOON],
  ["videoPlaylist", NewsItemType.VIDEO_PLAYLIST],
] as const;

const kindsByUrn = new Map([
  [UrnType.BLOG, NewsItemType.BLOG],
  [UrnType.ARTICLE, NewsItemType.ARTICLE],
  [UrnType.RECOMMENDED, NewsItemType.RECOMMENDED_NEWS_CAROUSEL],
]);

/** The first of the keys that an entry holds tells its kind. */
export const selectKind = <Kind extends NewsItemType>(
  entry: unknown,
  kinds: readonly (readonly [path: string | readonly string[], kind: Kind])[],
): Kind | undefined => kinds.find(([path]) => copyDeepProperty(entry, path))?.[1];

/** Nothing for an entry that this app does not know. */
export function selectArticleType(
  entry: unknown,
  ignoreHeadlines: boolean,
): NewsItemType | undefined {
  const kind = selectKind(entry, newsKinds);
  if (kind) return kind;
  if (!ignoreHeadlines && copyDeepProperty(entry, "position") === 1) return NewsItemType.HEADLINE;
  return kindsByUrn.get(detectUrnType(copyDeepProperty(entry, "urn") as string | undefined));
}
