import { Metrics } from "@/design/metrics";
import { device } from "@/platform/system/device";

const { articleCard, carouselMaxHeightLarge } = Metrics;

/** The extra text scale that the reader has set: 0 at normal size, 1 at double size. */
const growth = Math.max(device.fontScale, 1) - 1;
/** The maximum height of the text over a large teaser card's image, at normal text size. */
const LARGE_CARD_TEXT = 150;

export const cardImageHeight = (articleCard.width * 9) / 16;

// Fixed-height teaser cards grow with the reader's text size, so their text is never clipped.

export const cardHeight = articleCard.height + growth * (articleCard.height - cardImageHeight);

export const smallCardHeight = (width: number): number => (width / 3) * (1 + growth);

export const largeCardHeight = (width: number): number =>
  Math.min(0.75 * width, carouselMaxHeightLarge) + growth * LARGE_CARD_TEXT;
