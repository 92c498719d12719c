import { Metrics } from "@/design/metrics";
import { device } from "@/platform/system/device";

const { articleCard, carouselMaxHeightLarge } = Metrics;

/** How much larger than normal the reader's text is: 1 at twice the size. */
const growth = Math.max(device.fontScale, 1) - 1;
/** The height that the text over a large picture takes at most. */
const LARGE_CARD_TEXT = 150;

export const cardImageHeight = (articleCard.width * 9) / 16;

// Frames of a fixed height grow with the reader's text, so that it is never cut.

export const cardHeight = articleCard.height + growth * (articleCard.height - cardImageHeight);

export const smallCardHeight = (width: number): number => (width / 3) * (1 + growth);

export const largeCardHeight = (width: number): number =>
  Math.min(0.75 * width, carouselMaxHeightLarge) + growth * LARGE_CARD_TEXT;
