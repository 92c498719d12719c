import { useWindowDimensions } from "react-native";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { device } from "@/platform/system/device";

export const infoContainerWidth = Metrics.screenWidth - Metrics.margins.xlarge;
export const isWideTablet = isTablet() && Metrics.screenWidth > Metrics.safeTabletWidth;

/** The fraction of the window height that stays free above the paywall card. */
const FREE = 0.2;

/**
 * Returns the paywall's heights as fractions of the window height, so that the paywall also fits in
 * landscape.
 */
export function usePaywallHeights() {
  const { height } = useWindowDimensions();
  const popoverHeight = height / 3;
  // With large text the paywall card starts lower on the screen, so that it has more room to grow.
  const cardBottom = popoverHeight / 2 / device.fontScale;
  return { popoverHeight, cardBottom, card: (1 - FREE) * height - cardBottom };
}
