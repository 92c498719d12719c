// The carousel's swipe calculations are Reanimated worklets: on devices they run on the UI thread.

/** A drag shorter than this many points never moves the carousel to another card. */
const LEAST_DRAG = 50;
/**
 * A swipe faster than this many points per second moves the carousel to another card, even if the
 * finger travelled less than a quarter of a card's width.
 */
const FLICK = 500;

export const SPRING = { mass: 0.2, damping: 12, stiffness: 121.6 } as const;

export type Strip = {
  /** The index of the carousel's last card, or last pair of stacked cards. */
  last: number;
  cardWidth: number;
  spacing: number;
  /** The visible width of the carousel. */
  width: number;
};

/**
 * Returns the indexes of the cards that the carousel moves to after a drag, in order. There are two
 * when the reader drags one way and then flicks back.
 */
export function decidePages(
  index: number,
  { last, cardWidth }: Strip,
  translation: number,
  velocity: number,
): number[] {
  "worklet";
  const pages: number[] = [];
  if (Math.abs(translation) <= LEAST_DRAG) return pages;
  let page = index;
  if (page < last && (translation < -0.25 * cardWidth || velocity < -FLICK)) {
    page += 1;
    pages.push(page);
  }
  if (page > 0 && (translation > 0.25 * cardWidth || velocity > FLICK)) {
    page -= 1;
    pages.push(page);
  }
  return pages;
}

/**
 * Returns the horizontal offset at which the carousel shows a given card. The offset is capped, so
 * that no empty space appears after the last card.
 */
export function targetOffset(index: number, { last, cardWidth, spacing, width }: Strip): number {
  "worklet";
  const step = cardWidth + spacing;
  const end = -last * step + width - cardWidth - 2 * spacing;
  return Math.max(-index * step, Math.min(end, 0));
}
