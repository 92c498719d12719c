import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";

export const popoverHeight = Metrics.screenHeight / 3;
export const infoContainerWidth = Metrics.screenWidth - Metrics.margins.xlarge;
export const isWideTablet = isTablet() && Metrics.screenWidth > Metrics.safeTabletWidth;
