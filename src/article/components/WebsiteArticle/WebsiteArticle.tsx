import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useStore } from "react-redux";
import { clearAuthCookieFromUrl, setAuthorizationCookie } from "../../../core/authorizationCookie";
import { BuildConfig } from "../../../core/config/buildConfig";
import { actionSetUserToken, selectUserToken, type TokenState } from "../../../core/state/token";
import { renewAuth0Token } from "../../../core/tokens/renewAuth0Token";
import { Loader } from "../../../design/components/Loader/Loader";
import { useMeasurementUserAgent } from "../../../design/hooks/useMeasurementUserAgent";
import { useTheme } from "../../../design/theme/useTheme";
import { WebView } from "../../../platform/webView";

type WebsiteArticleProps = {
  /** Of the article or blog, or just its number. */
  urn: string;
  /** The page to show in place of the article's own. */
  renderUrl?: string;
  title?: string;
};

export const getWebsiteArticleUrl = (urn: string, renderUrl?: string): string =>
  renderUrl || BuildConfig.ARTICLE_WEBSITE + (/\d+/.exec(urn)?.[0] ?? "");

/** Lets the page know the reader. It loads again once the website's cookie is right. */
function useWebsiteLogin(url: string): number {
  const { getState, dispatch } = useStore<{ token: TokenState }>();
  const [visit, setVisit] = useState(0);
  useEffect(() => {
    const reload = () => setVisit((count) => count + 1);
    const tellWebsite = async () => {
      const token = selectUserToken(getState());
      if (!token) return clearAuthCookieFromUrl(url, { reload });
      const present = token.isAuth0UserToken
        ? await renewAuth0Token(token, (renewed) => dispatch(actionSetUserToken(renewed)))
        : token;
      if (present && (await setAuthorizationCookie(present, url))) reload();
    };
    // Without the cookie the page stays as it loaded first.
    tellWebsite().catch(() => undefined);
  }, [url, getState, dispatch]);
  return visit;
}

/** The article as the brand's website shows it. */
export function WebsiteArticle({ urn, renderUrl, title }: WebsiteArticleProps) {
  const { background } = useTheme().mainTheme.colors;
  const { top } = useSafeAreaInsets();
  const userAgent = useMeasurementUserAgent(true);
  const url = getWebsiteArticleUrl(urn, renderUrl);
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
