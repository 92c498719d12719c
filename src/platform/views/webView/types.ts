import type { RefCallback } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** What a page in a web view can be told. */
export type LoadedPage = { injectJavaScript(script: string): void };

export type WebViewProps = {
  /** Called on iOS and Android with the page, and with null when the web view goes. */
  ref?: RefCallback<LoadedPage>;
  /**
   * The web view's content: either the URL of a page, or HTML. Relative addresses in the HTML start
   * from `baseUrl`, but the HTML never gets that site's origin, and so neither its cookies.
   */
  source: { html: string; baseUrl?: string } | { uri: string };
  /** The web view's label for screen readers. */
  title: string;
  /**
   * Called with each message that the web view's page posts with
   * `window.ReactNativeWebView.postMessage`.
   */
  onMessage?: (text: string) => void;
  /**
   * Makes the web view's page post its height in points as a message, after loading and at every
   * change.
   */
  postsHeight?: boolean;
  /**
   * Called when the reader presses a link in HTML that the app generated. The web view does not
   * navigate to the link.
   */
  onLink?: (address: string) => void;
  onLoad?: () => void;
  /** Called when the page at `uri` gets no answer, or when a page is too heavy for the device. */
  onError?: () => void;
  /**
   * Called on iOS and Android with the web view's new URL after a navigation; browsers do not
   * report this.
   */
  onAddress?: (address: string) => void;
  scrollEnabled?: boolean;
  /**
   * A suffix for the web view's user agent on iOS and Android. It is ignored in the browser, where
   * the user agent cannot be changed.
   */
  userAgent?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
