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
  scrollEnabled?: boolean;
  /** Only devices let the app name the agent. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
