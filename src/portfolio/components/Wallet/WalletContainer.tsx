import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { SnowplowCategories, SnowplowLabels } from "@/analytics/model/vocabulary";
import { actionTrackEmptyState } from "@/analytics/state/trackingActions";
import { useQueryLoad } from "@/core/load/useLoad";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { usePortfolioItemsQuery } from "../../queries/usePortfolioItemsQuery";
import { PortfolioStart } from "../PortfolioStart/PortfolioStart";
import { WalletList } from "./WalletList";

type WalletContainerProps = { navigateToPortfolio: (urn: string) => void };

/** Lists the reader's portfolios and polls them while the screen is focused. */
export function WalletContainer({ navigateToPortfolio }: WalletContainerProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const query = usePortfolioItemsQuery(useIsFocused());
  const { data, isSuccess, refetch } = query;
  const load = useQueryLoad(query);
  useRefreshOnFocus(refetch, !isLoggedIn);
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);

  const isEmpty = isSuccess && !data.length;
  useEffect(() => {
    if (!isEmpty) return;
    dispatch(actionTrackEmptyState(SnowplowCategories.MY_PROFILE, SnowplowLabels.PORTFOLIO_LIST));
  }, [dispatch, isEmpty]);

  if (!data || !isLoggedIn) return <PortfolioStart load={load} />;
  return (
    <View style={styles.page}>
      <WalletList
        portfolios={data}
        navigateToPortfolio={navigateToPortfolio}
        isRefetching={isRefetchingByUser}
        refetch={refetchByUser}
      />
      <LoadStatus load={load} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
