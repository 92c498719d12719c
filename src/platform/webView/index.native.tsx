import { Platform, StyleSheet } from "react-native";
import { WebView as DeviceWebView } from "react-native-webview";
import { cookieHeaders } from "../cookies/index.native";
import { device } from "../device";
import { openAddress } from "../openAddress";
import type { WebViewProps } from "./types";

const MEASURE_EVERY_MS = 200;

const HEIGHT = `
(function () {
  var last = 0;
  var measure = function () {
    var height = Math.max(document.documentElement.offsetHeight, document.body.offsetHeight);
    if (height !== last && window.ReactNativeWebView) {
      last = height;
      window.ReactNativeWebView.postMessage(String(height));
    }
  };
  measure();
  setInterval(measure, ${MEASURE_EVERY_MS});
})();
true;`;

type Request = { url: string; isTopFrame: boolean; navigationType: string };

/** Android's web view enlarges the text of every page itself. */
export const pageTextScale = Platform.OS === "android" ? 1 : device.fontScale;

/** Android's image view shrinks them until their small print is gone. */
export const isSharperWhenTall = Platform.OS === "android";

export const showsForeignPages = true;

export function WebView({
  source,
  title,
  onMessage,
  postsHeight,
  onLink,
  onLoad,
  onError,
  onAddress,
  scrollEnabled = true,
  userAgent,
  style,
  testID,
}: WebViewProps) {
  const mayLoad = ({ url, isTopFrame, navigationType }: Request) => {
    if ("uri" in source) {
      if (/^(https?|about|blob|data):/i.test(url)) return true;
      openAddress(url).catch(() => undefined);
      return false;
    }
    const isOwnPage = url.startsWith("about:") || url === source.baseUrl;
    const isLink = !isOwnPage && (isTopFrame || navigationType === "click");
    if (isLink) onLink?.(url);
    return !isLink;
  };

  return (
    <DeviceWebView
      source={"uri" in source ? { ...source, headers: cookieHeaders(source.uri) } : source}
      accessibilityLabel={title}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={postsHeight ? HEIGHT : undefined}
      // Without this the package itself hands links of other schemes to the system.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={mayLoad}
      onLoad={onLoad}
      onError={onError}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      scrollEnabled={scrollEnabled}
      scalesPageToFit={!postsHeight}
      userAgent={userAgent}
      allowsInlineMediaPlayback
      webviewDebuggingEnabled={false}
      androidLayerType="hardware"
      automaticallyAdjustContentInsets={false}
      style={[styles.view, style]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  // Android draws a wholly opaque web view over what moves above it, or crashes while it fades.
  view: { opacity: 0.99, backgroundColor: "transparent" },
});
