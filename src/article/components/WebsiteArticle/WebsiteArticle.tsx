import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BuildConfig } from "@/core/config/buildConfig";
import { useWebsiteLogin } from "@/core/useWebsiteLogin";
import { Loader } from "@/design/components/Loader/Loader";
import { useMeasurementUserAgent } from "@/design/hooks/useMeasurementUserAgent";
import { useTheme } from "@/design/theme/useTheme";
import { WebView } from "@/platform/views/webView";

type WebsiteArticleProps = {
  /** The URN of the article or blog, or only its numeric ID. */
  urn: string;
  /** A URL to show instead of the article's page on the website. */
  renderUrl?: string;
  title?: string;
};

/** Shows the website's version of an article in a web view. */
export function WebsiteArticle({ urn, renderUrl, title }: WebsiteArticleProps) {
  const { background } = useTheme().mainTheme.colors;
  const { top } = useSafeAreaInsets();
  const userAgent = useMeasurementUserAgent(true);
  const url = renderUrl || BuildConfig.ARTICLE_WEBSITE + (/\d+/.exec(urn)?.[0] ?? "");
  const visit = useWebsiteLogin(url);
  const [isLoaded, setLoaded] = useState(false);
  return (
    <View style={[styles.fill, { backgroundColor: background, paddingTop: top }]}>
      <WebView
        key={visit}
        source={{ uri: url }}
        title={title ?? url}
        userAgent={userAgent}
        onLoad={() => setLoaded(true)}
        style={styles.fill}
      />
      {!isLoaded && <Loader style={[StyleSheet.absoluteFill, { top }]} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
