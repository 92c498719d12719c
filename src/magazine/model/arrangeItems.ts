import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import type { MireloItem } from "./MireloFeedMapper";

/** Articles side by side, or a single block of another kind. */
export type MireloRow = {
  /** That of the first item. */
  urn: string;
  items: MireloItem[];
  /** How many articles find a place beside each other. */
  columns: number;
};

const WIDEST = 3;

export const isArticleItem = ({ type, urn }: MireloItem): boolean =>
  type === NewsItemType.ARTICLE && isUrnType(urn, UrnType.ARTICLE);

/**
 * The rows of a page. A tablet sets its articles like a printed one: the first alone, two beside
 * each other, then three to the end; whatever stands between them begins a new row.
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
