import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import { actionSetActiveArticle } from "@/content/state/activeArticle";
import { BuildConfig, ifAndroid, isIos } from "@/core/config/buildConfig";
import { readHost } from "@/core/ownSite";
import { MenuToolbar } from "@/design/components/MenuToolbar/MenuToolbar";
import { GeneralTestIds } from "@/design/testIds/general";
import { cookies } from "@/platform/storage/cookies";
import { openAddress } from "@/platform/system/links";
import { Screen } from "../../components/Screen/Screen";
import { WebPage } from "../../components/WebPage/WebPage";
import { appendUtmParam, getDomain } from "../../links/addresses";
import type { RootRoutes } from "../../model/routes";

/** On Android, the web view loads only HTTPS pages, except on localhost. */
const WEB_ADDRESS = ifAndroid(/^(https:|http:\/\/localhost\b)/i, /^https?:/i);

/**
 * Suppresses the cookie prompt of the login page in the web view, because the app has already asked
 * the reader for consent.
 */
function acceptCookies(): void {
  const domain = isIos() ? { domain: getDomain(), version: "0" } : {};
  const cookie = { name: "cookie_consent", value: "true", path: "/", ...domain };
  cookies.set(cookie, BuildConfig.LOGIN_URL).catch(() => undefined);
}

/** Shows a web page inside the app. A link to another page starts the screen anew. */
export function WebViewScreen() {
  const { params } = useRoute<RouteProp<RootRoutes, "WebView">>();
  return <PageScreen key={params.href} {...params} href={params.href.trim()} />;
}

function PageScreen({ href, title }: RootRoutes["WebView"]) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const address = appendUtmParam(href);
  const name = title ?? readHost(href) ?? href;
  const isWebAddress = WEB_ADDRESS.test(href);
  const [shareUrl, setShareUrl] = useState(href);

  useEffect(acceptCookies, []);

  useEffect(() => {
    if (isWebAddress) return;
    openAddress(address);
    navigation.goBack();
  }, [isWebAddress, address, navigation]);

  useEffect(() => {
    if (shareUrl) dispatch(actionSetActiveArticle({ urn: "", title: "", shareUrl }));
  }, [shareUrl, dispatch]);
  useEffect(
    () => () => {
      dispatch(actionSetActiveArticle(undefined));
    },
    [dispatch],
  );

  return (
    <Screen hidePlayer>
      {title ? (
        <MenuToolbar title={title} />
      ) : (
        <View role="heading" aria-level={1} aria-label={name} />
      )}
      <View style={styles.fill} testID={GeneralTestIds.webview}>
        {isWebAddress && (
          <WebPage
            url={address}
            title={name}
            onAddress={(url) => {
              if (url && url !== address) setShareUrl(url);
            }}
          />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
