import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import { useOnline } from "@/core/useOnline";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Loader } from "@/design/components/Loader/Loader";
import { OfflineMessageBox } from "@/design/components/OfflineMessageBox/OfflineMessageBox";
import { marketBoardShortcut } from "@/navigation/model/shortcuts";
import { useVisit } from "@/navigation/useVisit";
import { assistant } from "@/platform/system/assistant";
import { useMarketConfig } from "../../queries/useMarketConfig";
import { actionFetchWatchlistItems } from "../../state/watchlist";
import { MarketBoard } from "./MarketBoard";

/** The quotes of one stock market group at a time. */
export function MarketBoardScreen() {
  const dispatch = useDispatch();
  const { data, isError, isLoading, refetch } = useMarketConfig();
  const isOnline = useOnline();

  // The stars.
  useEffect(() => {
    dispatch(actionFetchWatchlistItems());
  }, [dispatch]);
  const transitionType = useVisit(() => assistant.donate(marketBoardShortcut()));

  const retry = () => {
    dispatch(actionFetchWatchlistItems());
    return refetch();
  };
  // A group without a URN has no members to show.
  const groups = data?.boardItems?.filter((item) => item.stockMarketGroupUrn);
  if (groups?.length) {
    return (
      <View style={styles.page}>
        <MarketBoard
          groups={groups}
          // The newsroom's fourth group opens first.
          first={groups.find((group) => group === data?.boardItems?.[3]) ?? groups[0]}
          transitionType={transitionType}
        />
        {!isOnline && <OfflineMessageBox onRefresh={retry} />}
      </View>
    );
  }
  if (isError) return <GeneralError onActionPress={retry} />;
  if (isLoading) return <Loader />;
  return isOnline ? null : <OfflineError onActionPress={retry} />;
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
