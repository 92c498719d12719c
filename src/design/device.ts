import { device } from "@/platform/system/device";
import type { Orientation } from "@/platform/system/device/types";
import { Metrics, safeAreaTabletWidth } from "./metrics";

/** A phone counts as small when its width times height times pixel ratio is at most this value. */
const SMALL_PHONE_AREA = 460_000;

export const isTablet = () => device.isTablet;

export const isLandscape = (orientation: Orientation = device.orientationAtStart) =>
  orientation === "LANDSCAPE-LEFT" || orientation === "LANDSCAPE-RIGHT";

export const isSmallTablet = () => isTablet() && Metrics.screenWidth <= safeAreaTabletWidth;

export const isSmallPhone = () =>
  Metrics.screenHeight * Metrics.screenWidth * device.pixelRatio <= SMALL_PHONE_AREA;
