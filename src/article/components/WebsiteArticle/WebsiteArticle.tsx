import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BuildConfig } from "@/core/config/buildConfig";
import { useTheme } from "@/design/theme/useTheme";
import { WebPage } from "@/navigation/components/WebPage/WebPage";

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
  // The article can still arrive, and with it another URL. The open page stays nevertheless.
  const [url] = useState(
    () => renderUrl || BuildConfig.ARTICLE_WEBSITE + (/\d+/.exec(urn)?.[0] ?? ""),
  );
  return (
    <View style={[styles.fill, { backgroundColor: background, paddingTop: top }]}>
      <WebPage url={url} title={title ?? url} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
