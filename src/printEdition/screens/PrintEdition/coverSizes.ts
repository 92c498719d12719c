import { Metrics } from "@/design/metrics";

const { baseMargin } = Metrics;

/**
 * The proportions of a printed newspaper page, which determine the aspect ratio of a cover image.
 */
export const NEWSPAPER_HEIGT = 204.3;
export const NEWSPAPER_WIDTH = 137;

/** The space between two newspaper covers on the print edition screen. */
export const GAP = baseMargin;
const CARD_BORDERS = 2 * Metrics.card.borderWidth;
/** The width that a card's padding and borders add to the newspaper cover inside it. */
export const CARD = 2 * Metrics.card.padding + CARD_BORDERS;
const MAIN_PART_OF_TABLET = 743 / 1920;

export const heightOfCover = (width: number) => (width * NEWSPAPER_HEIGT) / NEWSPAPER_WIDTH;

type CoverSizes = Record<"main" | "supplement" | "archive" | "columns", number>;

/**
 * Returns the widths of the covers on the print edition screen, and the number of columns in its
 * archive of older newspapers.
 */
export function coverSizes(width: number, height: number, isTablet: boolean): CoverSizes {
  if (!isTablet) {
    const archive = (width - 7 * baseMargin) / 2 - CARD_BORDERS;
    const main = width - 4 * baseMargin - CARD_BORDERS;
    return { columns: 2, archive, main, supplement: archive };
  }
  const archive = (width - 13 * baseMargin) / 4 - CARD_BORDERS;
  const main = (width * MAIN_PART_OF_TABLET) / (width > height ? 2 : 1);
  return { columns: 4, archive, main, supplement: main / 2 - 2 * baseMargin };
}
