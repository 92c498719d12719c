import { copyDeepProperty } from "@/core/mapping/properties";
import { toText } from "@/core/mapping/toText";
import { detectUrnType, UrnType } from "@/core/mapping/urn";
import { NewsItemType } from "../feed/NewsItemType";

/** The feed entry types that any feed may contain, each with the JSON key that identifies it. */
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

/**
 * Returns the type of a news feed entry from the JSON keys that it has. `kinds` pairs keys with
 * types, and the first matching pair wins.
 */
export const selectKind = <Kind extends NewsItemType>(
  entry: unknown,
  kinds: readonly (readonly [path: string | readonly string[], kind: Kind])[],
): Kind | undefined => kinds.find(([path]) => copyDeepProperty(entry, path))?.[1];

/** Returns the type of a feed entry, or undefined if the app does not know it. */
export function selectArticleType(
  entry: unknown,
  ignoreHeadlines: boolean,
): NewsItemType | undefined {
  const urn = toText(copyDeepProperty(entry, "urn"));
  const kind = selectKind(entry, newsKinds) ?? kindsByUrn.get(detectUrnType(urn));
  const isTop = !ignoreHeadlines && copyDeepProperty(entry, "position") === 1;
  const canLead = kind === NewsItemType.ARTICLE || kind === NewsItemType.BLOG;
  return isTop && canLead ? NewsItemType.HEADLINE : kind;
}
