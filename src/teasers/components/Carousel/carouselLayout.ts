import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { ArticleBlockType } from "../../model/ArticleBlockType";
import { cardHeight, largeCardHeight, smallCardHeight } from "../../model/cellSizes";

const { baseMargin, newsfeedCarouselWidth } = Metrics;

type CardSizes = { cardWidth: number; spacing: number };

type CarouselLayout = CardSizes & {
  cardsPerSlot: 1 | 2;
  /** Without a height, the carousel is as tall as its cards. */
  height?: number;
  paddingTop?: number;
  /** The carousel's padding before its first card and after its last. */
  inset: number;
  isShaded: boolean;
};

export function carouselLayout(
  type: string | undefined,
  width: number,
  windowWidth: number,
  sizes: CardSizes,
): CarouselLayout {
  const cards = {
    ...sizes,
    cardsPerSlot: 1,
    inset: baseMargin,
    isShaded: false,
  } as const;
  switch (type) {
    case ArticleBlockType.CAROUSEL_SMALL: {
      const cardWidth = 0.9 * sizes.cardWidth;
      const isWide = isTablet() && width > newsfeedCarouselWidth(windowWidth);
      const cardsPerSlot = isWide ? 1 : 2;
      const height = cardsPerSlot * (baseMargin + smallCardHeight(cardWidth));
      return { ...cards, cardWidth, cardsPerSlot, height };
    }
    case ArticleBlockType.CAROUSEL_LARGE:
      return { ...cards, cardWidth: width, spacing: 0, inset: 0, height: largeCardHeight(width) };
    case ArticleBlockType.CAROUSEL_MARKET:
      return cards;
    default:
      return {
        ...cards,
        height: 2 * baseMargin + cardHeight,
        paddingTop: baseMargin,
        isShaded: isTablet(),
      };
  }
}
