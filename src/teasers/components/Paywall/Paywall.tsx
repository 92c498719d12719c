import { StyleSheet, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import type { Article } from "@/content/model/Article";
import type { BlogArticle } from "@/content/model/BlogArticle";
import { paywallHasAccessFetch } from "@/content/state/paywalls";
import { type ActionStatusesState, selectActionIsOffline } from "@/core/state/actionStatuses";
import { useAuthentication } from "@/core/useAuthentication";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { PaywallDenied } from "./PaywallDenied";

type PaywallProps = { urn: string; article?: Article; blog?: BlogArticle };

/** Stands in the place of what the reader has no access to, or whose access is not known. */
export function Paywall({ urn, article, blog }: PaywallProps) {
  const dispatch = useDispatch();
  const { login } = useAuthentication();
  const isOffline = useSelector((state: { actionStatuses: ActionStatusesState }) =>
    selectActionIsOffline(state, paywallHasAccessFetch(urn)),
  );
  const checkAccess = () => {
    dispatch(paywallHasAccessFetch(urn));
  };
  if (isOffline) {
    return (
      <View style={styles.fill}>
        <OfflineError onActionPress={checkAccess} />
      </View>
    );
  }
  return <PaywallDenied article={article} blog={blog} action={() => login(checkAccess)} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
