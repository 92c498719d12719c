export type Orientation =
  "PORTRAIT" | "PORTRAIT-UPSIDEDOWN" | "LANDSCAPE-LEFT" | "LANDSCAPE-RIGHT" | "UNKNOWN";

export type Device = {
  readonly isTablet: boolean;
  /** The device id, which stays the same for as long as the app is installed. */
  readonly uniqueId: string;
  readonly bundleId: string;
  readonly pixelRatio: number;
  /** The reader's text size, 1 being the normal one. */
  readonly fontScale: number;
  /** The status bar's height, or undefined if the system reports none. */
  readonly statusBarHeight: number | undefined;
  readonly window: { readonly width: number; readonly height: number };
  readonly orientationAtStart: Orientation;
};

/** The decimal and thousands separators from the device's settings, whatever the app's language. */
export type NumberSettings = { readonly decimal: string; readonly grouping: string };

export type Os = "ios" | "android";
