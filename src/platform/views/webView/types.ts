import type { StyleProp, ViewStyle } from "react-native";

export type WebViewProps = {
  /** A page that the app writes, or the address of one. */
  source: { html: string; baseUrl?: string } | { uri: string };
  /** Says what the frame holds, to those who can't see it. */
  title: string;
  /** Gets every text that the page posts with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  /** The page posts its height in points, as a number in a message, now and at every change. */
  postsHeight?: boolean;
  /** The reader follows a link of a page that the app wrote; such a page never leaves the view. */
  onLink?: (address: string) => void;
  onLoad?: () => void;
  /** The page could not be loaded; a browser does not say. */
  onError?: () => void;
  /** The address to which the reader has moved inside the page; a browser does not tell it. */
  onAddress?: (address: string) => void;
  scrollEnabled?: boolean;
  /** Devices append this to the web view's own user agent; a browser's cannot be changed. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
