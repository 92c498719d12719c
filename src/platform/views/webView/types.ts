import type { StyleProp, ViewStyle } from "react-native";

export type WebViewProps = {
  /** Either HTML that the app generates or the URL of a page. */
  source: { html: string; baseUrl?: string } | { uri: string };
  /** The web view's label for screen readers. */
  title: string;
  /** Gets every text that the page posts with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  /**
   * Makes the web view's page post its height in points as a message, after loading and at every
   * change.
   */
  postsHeight?: boolean;
  /** Called when the reader follows a link in generated HTML, which never navigates itself. */
  onLink?: (address: string) => void;
  onLoad?: () => void;
  /**
   * Called on iOS and Android when the web view's page fails to load; browsers do not report this.
   */
  onError?: () => void;
  /**
   * Called on iOS and Android with the web view's new URL after a navigation; browsers do not
   * report this.
   */
  onAddress?: (address: string) => void;
  scrollEnabled?: boolean;
  /** Devices append this to the web view's own user agent; a browser's cannot be changed. */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
