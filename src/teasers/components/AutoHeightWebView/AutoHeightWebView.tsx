import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useMeasurementUserAgent } from "@/design/hooks/useMeasurementUserAgent";
import { navigateToUrl } from "@/navigation/links/urlRouting";
import { LazyPlace } from "@/platform/views/lazyPlace";
import { WebView } from "@/platform/views/webView";

type AutoHeightWebViewProps = {
  source: { html: string; baseUrl?: string } | { uri: string };
  /** The title that screen readers announce for the web view. */
  title: string;
  /** The web view's height until the page inside it reports its content height. */
  defaultHeight?: number;
  /** Called after each change of the web view's height. */
  onLoad?: () => void;
  /**
   * Called with every message that the embedded page posts, including those that report its height.
   */
  handleOnMessage?: (text: string) => void;
  /** Handles links in the embedded page instead of the app's default navigation. */
  navigationStateChange?: (state: { url: string }) => void;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const followLink = ({ url }: { url: string }) => navigateToUrl(url);

/** A web view that takes the height of its content. It mounts when the reader scrolls near it. */
export function AutoHeightWebView({
  source,
  title,
  defaultHeight = 100,
  onLoad,
  handleOnMessage,
  navigationStateChange = followLink,
  scrollEnabled,
  style,
}: AutoHeightWebViewProps) {
  const [height, setHeight] = useState(defaultHeight);
  const userAgent = useMeasurementUserAgent(true);

  const onMessage = (text: string) => {
    handleOnMessage?.(text);
    const told = readHeight(text);
    if (told === undefined || told === height) return;
    setHeight(told);
    onLoad?.();
  };
  return (
    <View style={styles.box}>
      <LazyPlace ahead={1} aheadAtRest={12} height={defaultHeight}>
        <WebView
          source={source}
          title={title}
          postsHeight
          onMessage={onMessage}
          onLink={(url) => navigationStateChange({ url })}
          scrollEnabled={scrollEnabled}
          userAgent={userAgent}
          style={[style, { height: height || defaultHeight }]}
        />
      </LazyPlace>
    </View>
  );
}

/**
 * The maximum height of the web view in points. If the embedded page posts a larger number, that
 * number is probably a timestamp or an ID rather than its height.
 */
const MAX_HEIGHT = 30_000;

/**
 * The embedded page posts its height as a plain number. Other messages, such as those from media
 * players in the page, do not change the height.
 */
export const readHeight = (text: string): number | undefined =>
  /^\d+(\.\d+)?$/.test(text) && Number(text) <= MAX_HEIGHT ? Number(text) : undefined;

const styles = StyleSheet.create({ box: { overflow: "hidden" } });
