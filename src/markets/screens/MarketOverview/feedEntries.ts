import type { MarketFeedItem } from "../../model/MarketFeedItem";
import { MarketItemType } from "../../model/MarketItemType";

/** The first article at or after this index in the market feed is rendered large. */
const BIG_FROM = 20;

export type FeedEntry = {
  key: string;
  item: MarketFeedItem;
  index: number;
  isBig: boolean;
};

/**
 * Returns the market overview's rows, with unique keys even if two entries have the same
 * `position`.
 */
export function toEntries(items: readonly MarketFeedItem[]): FeedEntry[] {
  const big = items.find(({ article, position }) => article && position >= BIG_FROM);
  const seen = new Map<string, number>();
  return items.map((item, index) => {
    const { position, type } = item;
    const name = `${position}_${type}`;
    const repeats = seen.get(name) ?? 0;
    seen.set(name, repeats + 1);
    return {
      key: repeats ? `${name}_${repeats}` : name,
      item,
      index,
      isBig: type === MarketItemType.ARTICLE && position === big?.position,
    };
  });
}
