import type { ArticleBlock, NewsItem } from "@/content/model/feed/NewsItem";
import { ArticleBlockType } from "../../model/ArticleBlockType";
import { ArticleCellTypes } from "../../model/ArticleCellTypes";

const { CAROUSEL_LARGE, CAROUSEL_MEDIUM, CAROUSEL_SMALL, LIST } = ArticleBlockType;
const carousels = new Set<string | undefined>([CAROUSEL_LARGE, CAROUSEL_MEDIUM, CAROUSEL_SMALL]);

/** Blocks of no known type are drawn as the place around them prefers. */
export const isCarousel = ({ type }: ArticleBlock, isPreferred: boolean): boolean =>
  carousels.has(type) || (type !== LIST && isPreferred);

const cardTypes: Readonly<Record<string, ArticleCellTypes>> = {
  [LIST]: ArticleCellTypes.CarouselSmall,
  [CAROUSEL_SMALL]: ArticleCellTypes.CarouselSmall,
  [CAROUSEL_LARGE]: ArticleCellTypes.CarouselLarge,
};

export const cardTypeOf = ({ type = "" }: ArticleBlock): ArticleCellTypes =>
  cardTypes[type] ?? ArticleCellTypes.Carousel;

/** The cells of a block that is a list: a pair of equals, or one that leads the others. */
export function listCellTypes({ type, newsItems }: ArticleBlock): ArticleCellTypes[] {
  const isList = type === LIST;
  const small = isList ? ArticleCellTypes.ListSmall : ArticleCellTypes.Small;
  const lead = isList ? ArticleCellTypes.ListHeader : ArticleCellTypes.Big;
  const isPair = newsItems.length === 2;
  return newsItems.map((_, index) => (index === 0 && !isPair ? lead : small));
}

/** A teaser without an address leads nowhere. */
export const withTeasers = (block: ArticleBlock): ArticleBlock => ({
  ...block,
  newsItems: block.newsItems.filter((item: NewsItem | undefined) => item?.urn),
});
