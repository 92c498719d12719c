import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useMeasurementUserAgent } from "@/design/hooks/useMeasurementUserAgent";
import { navigateToUrl } from "@/navigation/links/urlRouting";
import { LazyPlace } from "@/platform/views/lazyPlace";
import { WebView } from "@/platform/views/webView";

type AutoHeightWebViewProps = {
  source: { html: string; baseUrl?: string } | { uri: string };
  /** Says what the frame holds, to those who can't see it. */
  title: string;
  /** Until the page has told its own. */
  defaultHeight?: number;
  /** After each change of the height. */
  onLoad?: () => void;
  /** Sees every message of the page first. */
  handleOnMessage?: (text: string) => void;
  /** Follows the links of the page, in place of the app's own way. */
  onLink?: (address: string) => void;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const followLink = (address: string) => navigateToUrl(address);

/** A page that takes the height of its content, made when the reader comes near. */
export function AutoHeightWebView({
  source,
  title,
  defaultHeight = 100,
  onLoad,
  handleOnMessage,
  onLink = followLink,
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
          onLink={onLink}
          scrollEnabled={scrollEnabled}
          userAgent={userAgent}
          style={[style, { height: height || defaultHeight }]}
        />
      </LazyPlace>
    </View>
  );
}

/** In points. A larger number is something else, such as a timestamp or an id. */
const MAX_HEIGHT = 30_000;

/** Players inside the page post messages of their own; only a plain number is a height. */
export const readHeight = (text: string): number | undefined =>
  /^\d+(\.\d+)?$/.test(text) && Number(text) <= MAX_HEIGHT ? Number(text) : undefined;

const styles = StyleSheet.create({ box: { overflow: "hidden" } });
