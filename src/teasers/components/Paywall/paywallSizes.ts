import { useWindowDimensions } from "react-native";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { device } from "@/platform/system/device";

export const infoContainerWidth = Metrics.screenWidth - Metrics.margins.xlarge;
export const isWideTablet = isTablet() && Metrics.screenWidth > Metrics.safeTabletWidth;

/** The part of the window that stays free above the tallest card. */
const FREE = 0.2;

/** The heights that follow the window, so that a device held sideways shows the way to read on. */
export function usePaywallHeights() {
  const { height } = useWindowDimensions();
  const popover = height / 3;
  // Large text needs the room below the card as well.
  const cardBottom = popover / 2 / device.fontScale;
  return { popover, cardBottom, card: (1 - FREE) * height - cardBottom };
}
