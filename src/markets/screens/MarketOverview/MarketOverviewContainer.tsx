import { StyleSheet, View } from "react-native";
import { useSelector } from "react-redux";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useOnline } from "@/core/useOnline";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { OfflineMessageBox } from "@/design/components/OfflineMessageBox/OfflineMessageBox";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";
import { HideableView } from "@/platform/views/hidden/Hideable";
import { ArticleCellSkeletonLoader } from "@/teasers/components/ArticleCellSkeletonLoader/ArticleCellSkeletonLoader";
import { useMarketFeed } from "../../queries/useMarketFeed";
import { MarketOverview } from "./MarketOverview";

const SKELETONS = ["a", "b", "c", "d", "e", "f", "g", "h", "i", "j"];

export function MarketOverviewContainer() {
  const { screen } = useTheme().mainTheme.colors;
  const { data: feed, isError, refetch } = useMarketFeed();
  const isOnline = useOnline();
  useRefreshOnFocus(refetch, false, useSelector(selectUserIsLoggedIn));
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);

  if (!feed && isError) return <GeneralError onActionPress={refetch} />;
  if (!feed && !isOnline) return <OfflineError onActionPress={refetch} />;
  if (!feed) {
    return (
      <View style={styles.skeletons}>
        {SKELETONS.map((key) => (
          <ArticleCellSkeletonLoader key={key} />
        ))}
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <HideableView hidden={isError} style={styles.page}>
        <MarketOverview feed={feed} isRefreshing={isRefetchingByUser} onRefresh={refetchByUser} />
        {!isOnline && <OfflineMessageBox onRefresh={refetchByUser} />}
      </HideableView>
      {isError && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: screen }]}>
          <GeneralError onActionPress={refetch} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  skeletons: { flex: 1, paddingHorizontal: Metrics.baseMargin, overflow: "hidden" },
});
