import { getArticleBlockPaddingBottom } from "@/content/model/feed/getArticleBlockPaddingBottom";
import type { NewsFeed } from "@/content/model/feed/NewsFeed";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { isUrnType, UrnType } from "@/core/mapping/urn";

const { ARTICLE, ARTICLE_BLOCK, BIG_ARTICLE, BIG_BLOG, BLOG, TABLET_HIDE, TABLET_ROW_ARTICLE } =
  NewsItemType;

const isContent = ({ urn }: NewsItem) =>
  isUrnType(urn, UrnType.ARTICLE) || isUrnType(urn, UrnType.BLOG);

/**
 * If the feed's headline item is not an article or a blog, this moves it to the start of the
 * ordinary items and leaves the page without a headline.
 */
export function placeHeadline({ headline, newsItems }: NewsFeed): Omit<NewsFeed, "breaking"> {
  if (!headline || isContent(headline)) return { headline, newsItems };
  return { newsItems: [headline, ...newsItems] };
}

/** An item of the home page, with the layout values that depend on the items around it. */
export type NewsRow = {
  item: NewsItem;
  /** The number of large teasers on the home page up to and including this row. */
  bigCount: number;
  isAfterBlock: boolean;
  /** The padding below the row, which applies only to article blocks. */
  paddingBottom: number;
};

/**
 * The tablet feed marks articles as hidden when they also appear in a side-by-side row. This
 * unhides any marked article that no row contains, because it would otherwise never be shown.
 */
function showLeftOut(items: readonly NewsItem[]): NewsItem[] {
  const inRows = new Set(
    items.flatMap(({ type, urnArray }) => (type === TABLET_ROW_ARTICLE ? urnArray : [])),
  );
  return items.map((item) => {
    if (item.type !== TABLET_HIDE || inRows.has(item.urn)) return item;
    return { ...item, type: isUrnType(item.urn, UrnType.BLOG) ? BLOG : ARTICLE };
  });
}

export function arrangeNews(newsItems: readonly NewsItem[]): NewsRow[] {
  let bigCount = 0;
  return showLeftOut(newsItems).map((item, index, items) => {
    if (item.type === BIG_ARTICLE || item.type === BIG_BLOG) bigCount += 1;
    return {
      item,
      bigCount,
      isAfterBlock: items[index - 1]?.type === ARTICLE_BLOCK,
      paddingBottom: getArticleBlockPaddingBottom(items[index + 1]?.type),
    };
  });
}
