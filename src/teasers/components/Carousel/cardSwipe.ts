// Called on the thread that draws, wherever there is one.

/** A shorter drag never turns a card. */
const LEAST_DRAG = 50;
/** Points per second from which on a flick turns a card, however short. */
const FLICK = 500;

export const SPRING = { mass: 0.2, damping: 12, stiffness: 121.6 } as const;

export type Strip = {
  /** Index of the last slot. */
  last: number;
  cardWidth: number;
  spacing: number;
  /** What shows of the strip. */
  width: number;
};

/** The slots that a released drag leads through: the last one is where the strip comes to rest. */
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

/** Where the strip rests for a slot: the last cards end at the right edge. */
export function targetOffset(index: number, { last, cardWidth, spacing, width }: Strip): number {
  "worklet";
  const step = cardWidth + spacing;
  const end = -last * step + width - cardWidth - 2 * spacing;
  return Math.max(-index * step, Math.min(end, 0));
}
