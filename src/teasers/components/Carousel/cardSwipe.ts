// The functions in this file are Reanimated worklets: on devices they run on the UI thread.

/** A drag shorter than this many points never moves the carousel to another card. */
const LEAST_DRAG = 50;
/**
 * Above this speed in points per second, a drag of less than a quarter card still changes cards.
 */
const FLICK = 500;

export const SPRING = { mass: 0.2, damping: 12, stiffness: 121.6 } as const;

export type Strip = {
  /** The index of the carousel's last slot. */
  last: number;
  cardWidth: number;
  spacing: number;
  /** The visible width of the carousel. */
  width: number;
};

/**
 * Returns the indexes of the cards that the carousel moves through after a drag, in order. The
 * carousel stops at the last index.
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
 * Returns the carousel's offset for a slot, limited so that the last card ends at the right edge.
 */
export function targetOffset(index: number, { last, cardWidth, spacing, width }: Strip): number {
  "worklet";
  const step = cardWidth + spacing;
  const end = -last * step + width - cardWidth - 2 * spacing;
  return Math.max(-index * step, Math.min(end, 0));
}
