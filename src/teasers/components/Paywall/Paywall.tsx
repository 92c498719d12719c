import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { useAuthentication } from "@/core/useAuthentication";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { useTheme } from "@/design/theme/useTheme";
import { onAppStateChange } from "@/platform/system/appState";
import { PaywallDenied } from "./PaywallDenied";

type PaywallProps = {
  article?: Article;
  blog?: BlogArticle;
  /** Rechecks the reader's access. It must be a stable callback, because effects depend on it. */
  checkAccess: () => void;
};

/** The paywall replaces an article or blog to which the reader has no access. */
export function Paywall({ article, blog, checkAccess }: PaywallProps) {
  const { login } = useAuthentication();
  const { background } = useTheme().mainTheme.colors;
  const { top } = useSafeAreaInsets();
  // Access is rechecked when the screen or the app regains focus, because the reader may have
  // subscribed in the meantime.
  useRefreshOnFocus(checkAccess);
  useEffect(() => onAppStateChange((state) => state === "active" && checkAccess()), [checkAccess]);
  return (
    <View style={[styles.fill, { backgroundColor: background, paddingTop: top }]}>
      <PaywallDenied article={article} blog={blog} action={() => login()} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
