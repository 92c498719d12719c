import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import type { MireloItem } from "./ArticleFeedMapper";

/** A row of a magazine page: either articles side by side, or one block of another type. */
export type MireloRow = {
  /** The URN of the row's first item. */
  urn: string;
  items: MireloItem[];
  /** The number of articles that fit side by side in this row of a magazine page. */
  columns: number;
};

const WIDEST = 3;

export const isArticleItem = ({ type, urn }: MireloItem): boolean =>
  type === NewsItemType.ARTICLE && isUrnType(urn, UrnType.ARTICLE);

/**
 * Groups a magazine page's items into rows. On tablets the first row holds one article, the second
 * two, and all later rows three. Any other kind of item starts a new row.
 */
export function arrangeItems(items: readonly MireloItem[], isTablet: boolean): MireloRow[] {
  const rows: MireloRow[] = [];
  let articleRows = 0;
  let open: MireloRow | undefined;
  for (const item of items) {
    const isArticle = isArticleItem(item);
    if (isArticle && open && open.items.length < open.columns) {
      open.items.push(item);
      continue;
    }
    if (isArticle) articleRows += 1;
    const columns = isTablet && isArticle ? Math.min(articleRows, WIDEST) : 1;
    const row = { urn: item.urn, items: [item], columns };
    open = isArticle ? row : undefined;
    rows.push(row);
  }
  return rows;
}
