import { useCallback, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { paywallHasAccessFetch } from "@/content/state/paywalls";
import { isActionStatusError, isActionStatusOffline } from "@/core/state/actionStatuses";
import { useActionStatus } from "@/core/useActionStatus";
import { useAuthentication } from "@/core/useAuthentication";
import { LoadError } from "@/design/components/errors/LoadError";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { onAppStateChange } from "@/platform/system/appState";
import { PaywallDenied } from "./PaywallDenied";

type PaywallProps = { urn: string; article?: Article; blog?: BlogArticle };

/** Stands in the place of what the reader has no access to, or whose access is not known. */
export function Paywall({ urn, article, blog }: PaywallProps) {
  const dispatch = useDispatch();
  const { login } = useAuthentication();
  const status = useActionStatus(paywallHasAccessFetch(urn));
  const checkAccess = useCallback(() => {
    dispatch(paywallHasAccessFetch(urn));
  }, [dispatch, urn]);
  // The reader may come back with a subscription, from the offer's page or another app.
  useRefreshOnFocus(checkAccess);
  useEffect(() => onAppStateChange((state) => state === "active" && checkAccess()), [checkAccess]);
  // Not knowing is no refusal: whoever pays must not be asked to.
  if (isActionStatusError(status)) {
    return (
      <View style={styles.fill}>
        <LoadError isOffline={isActionStatusOffline(status)} onActionPress={checkAccess} />
      </View>
    );
  }
  return <PaywallDenied article={article} blog={blog} action={() => login(checkAccess)} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
