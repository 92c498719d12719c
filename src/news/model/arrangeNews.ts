import { getArticleBlockPaddingBottom } from "@/content/model/feed/getArticleBlockPaddingBottom";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { isUrnType, UrnType } from "@/core/mapping/urn";

const { ARTICLE, ARTICLE_BLOCK, BIG_ARTICLE, BIG_BLOG, BLOG, TABLET_HIDE, TABLET_ROW_ARTICLE } =
  NewsItemType;

/** An item of the home page, with the layout values that depend on the items around it. */
export type NewsRow = {
  item: NewsItem;
  /** The number of large teasers on the home page up to and including this row. */
  bigCount: number;
  isAfterBlock: boolean;
  /** The padding below this row of the home page. Only blocks of articles use it. */
  paddingBottom: number;
};

/**
 * On tablets, the home feed marks an article as hidden if it also appears in a row of side-by-side
 * articles. This function unhides marked articles that are in no such row, because they would
 * otherwise never be shown.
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
