import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { device } from "@/platform/system/device";

export const infoContainerWidth = Metrics.screenWidth - Metrics.margins.xlarge;
export const isWideTablet = isTablet() && Metrics.screenWidth > Metrics.safeTabletWidth;

/** The height of the popover at the bottom of the screen, as a part of the screen's own. */
export const popoverHeight = 1 / 3;
/** The part of the screen that stays free above the paywall's card. */
const FREE = 0.1;

// With large text the card starts lower on the screen, so that it has more room to grow.
const bottom = 0.5 / device.fontScale;

/**
 * The place of the card as shares of the popover's height. The popover measures itself by the room
 * that the screen has, so that the card also fits in landscape and above the podcast player.
 */
export const cardPlace = {
  bottom: `${100 * bottom}%`,
  maxHeight: `${100 * ((1 - FREE) / popoverHeight - bottom)}%`,
} as const;
