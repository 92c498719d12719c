import type { ArticleBlock } from "@/content/model/feed/NewsItem";
import { ArticleBlockType } from "../../model/ArticleBlockType";
import { ArticleCellTypes } from "../../model/ArticleCellTypes";

const { CAROUSEL_LARGE, CAROUSEL_MEDIUM, CAROUSEL_SMALL, LIST } = ArticleBlockType;
const carousels = new Set<string | undefined>([CAROUSEL_LARGE, CAROUSEL_MEDIUM, CAROUSEL_SMALL]);

/**
 * Returns whether a block of articles is shown as a carousel. For an unknown layout type, the
 * caller's argument decides.
 */
export const isCarousel = ({ type }: ArticleBlock, isPreferred: boolean): boolean =>
  carousels.has(type) || (type !== LIST && isPreferred);

const cardTypes: Readonly<Record<string, ArticleCellTypes>> = {
  [LIST]: ArticleCellTypes.CarouselSmall,
  [CAROUSEL_SMALL]: ArticleCellTypes.CarouselSmall,
  [CAROUSEL_LARGE]: ArticleCellTypes.CarouselLarge,
};

export const cardTypeOf = ({ type = "" }: ArticleBlock): ArticleCellTypes =>
  cardTypes[type] ?? ArticleCellTypes.Carousel;

/**
 * Returns the cell types for a block of articles with the list layout. A block of exactly two
 * articles gets two small cells; in any other block, the first cell is large.
 */
export function listCellTypes({ type, newsItems }: ArticleBlock): ArticleCellTypes[] {
  const isList = type === LIST;
  const small = isList ? ArticleCellTypes.ListSmall : ArticleCellTypes.Small;
  const lead = isList ? ArticleCellTypes.ListHeader : ArticleCellTypes.Big;
  const isPair = newsItems.length === 2;
  return newsItems.map((_, index) => (index === 0 && !isPair ? lead : small));
}
