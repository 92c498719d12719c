import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import {
  SnowplowCategories,
  SnowplowLabels,
  SnowplowTransitionTypes,
} from "@/analytics/model/vocabulary";
import { actionTrackEmptyState } from "@/analytics/state/trackingActions";
import { isActionStatusError, isActionStatusRunning } from "@/core/state/actionStatuses";
import { actionSetWatchlistPreference, selectWachtlistPreference } from "@/core/state/user";
import { useActionStatus } from "@/core/useActionStatus";
import { useOnline } from "@/core/useOnline";
import { Loader } from "@/design/components/Loader/Loader";
import { OfflineMessageBox } from "@/design/components/OfflineMessageBox/OfflineMessageBox";
import { isTablet } from "@/design/device";
import { useRetryOnFocus } from "@/design/hooks/useRetryOnFocus";
import { NavigationService } from "@/navigation/navigationService";
import { afterInteractions } from "@/platform/system/interactions";
import { useWatchlistQuotePolling } from "../../queries/useQuotePolling";
import { actionStartFetchIssueValue } from "../../state/issueValues";
import {
  actionFetchWatchlistItems,
  selectSortedWatchlistIssueValues,
  selectWatchlistItems,
} from "../../state/watchlist";
import { QuotesFailure } from "../QuoteList/QuotesFailure";
import { Watchlist } from "./Watchlist";

const openIssue = (urn: string) =>
  NavigationService.navigate("Stock", {
    urn,
    transitionType: SnowplowTransitionTypes.MY_LIST_CLICK,
    fromPage: SnowplowPage.PROFILE_WALLET,
  });

const openSearch = () => NavigationService.navigate("Search", { searchIssues: true });

export function WatchlistContainer() {
  const dispatch = useDispatch();
  const isOnline = useOnline();
  const [isSearching, setSearching] = useState(false);
  const isListView = useSelector(selectWachtlistPreference);
  const items = useSelector(selectWatchlistItems);
  const fetchStatus = useActionStatus(actionFetchWatchlistItems());
  const urns = items.flatMap(({ issueUrn }) => issueUrn ?? []);
  const joinedUrns = urns.join();
  const retryQuotes = useWatchlistQuotePolling(joinedUrns);
  const quotesStatus = useActionStatus(actionStartFetchIssueValue(joinedUrns, true));
  const followed = new Set(urns);
  // The quotes of an issue that has just left the list stay until the next ones come.
  const quotes = useSelector(selectSortedWatchlistIssueValues)?.filter(({ urn }) =>
    followed.has(urn),
  );

  const fetchItems = () => dispatch(actionFetchWatchlistItems());
  const refresh = useEffectEvent(fetchItems);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a network that comes back brings the list
  useEffect(() => afterInteractions(() => refresh()), [isOnline]);
  useRetryOnFocus(actionFetchWatchlistItems);

  const isFetching = !fetchStatus || isActionStatusRunning(fetchStatus);
  useFocusEffect(
    useCallback(() => {
      if (isFetching || items.length) return;
      dispatch(actionTrackEmptyState(SnowplowCategories.MY_PROFILE, SnowplowLabels.SELECTION));
    }, [dispatch, items, isFetching]),
  );

  if (!urns.length && isFetching) return <Loader />;
  if (!urns.length && isActionStatusError(fetchStatus)) {
    return <QuotesFailure status={fetchStatus} onRetry={fetchItems} />;
  }
  if (urns.length && !quotes?.length) {
    return isActionStatusError(quotesStatus) ? (
      <QuotesFailure status={quotesStatus} onRetry={retryQuotes} />
    ) : (
      <Loader />
    );
  }
  return (
    <View style={styles.page}>
      <Watchlist
        issueValues={quotes ?? []}
        isListView={isListView}
        onListOrGridViewPress={(isList) => dispatch(actionSetWatchlistPreference(isList))}
        onIssuePress={openIssue}
        navigateToSearchStock={isTablet() && quotes?.length ? () => setSearching(true) : openSearch}
        isSearching={isSearching}
        onSearchEnd={() => setSearching(false)}
      />
      {!isOnline && <OfflineMessageBox onRefresh={retryQuotes} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
