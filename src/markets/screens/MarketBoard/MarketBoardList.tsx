import { useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import {
  SnowplowActions,
  SnowplowCategories,
  SnowplowLabels,
  SnowplowTransitionTypes,
} from "@/analytics/model/vocabulary";
import { actionTrackActionStruckEvent } from "@/analytics/state/trackingActions";
import { isActionStatusError } from "@/core/state/actionStatuses";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useActionStatus } from "@/core/useActionStatus";
import { Loader } from "@/design/components/Loader/Loader";
import { MarketTestIds } from "@/design/testIds/market";
import { NavigationService } from "@/navigation/navigationService";
import { QuoteList } from "../../components/QuoteList/QuoteList";
import { QuotesFailure } from "../../components/QuoteList/QuotesFailure";
import { quoteProps } from "../../components/StockMarketIssueListItem/quoteProps";
import { StockMarketIssueListItem } from "../../components/StockMarketIssueListItem/StockMarketIssueListItem";
import { compareIssueValues, compareNameIssueValues } from "../../model/compareIssues";
import { useGroupQuotePolling, useIssueQuotePolling } from "../../queries/useQuotePolling";
import {
  actionStartFetchGroupIssueValues,
  type IssueValuesState,
  selectIssueValue,
  selectIssueValuesByGroupUrn,
} from "../../state/issueValues";
import { selectWatchlistItems, type WatchlistState } from "../../state/watchlist";
import { IndexRow } from "./IndexRow";

type State = {
  market: { issueValues: IssueValuesState };
  watchlist: WatchlistState;
};

const openIssue = (urn: string) => NavigationService.navigate("Stock", { urn });

const openIndex = (urn: string, stockMarketGroupUrn: string) =>
  NavigationService.navigate("Index", {
    urn,
    stockMarketGroupUrn,
    transitionType: SnowplowTransitionTypes.MARKET_BOARD_CLICK,
  });

/** The members of a group under the index that measures it. */
export function MarketBoardList({ groupUrn, indexUrn }: { groupUrn: string; indexUrn?: string }) {
  const dispatch = useDispatch();
  const [isByName, setByName] = useState(true);
  const retry = useGroupQuotePolling(groupUrn);
  useIssueQuotePolling(indexUrn);
  const quotes = useSelector((state: State) => selectIssueValuesByGroupUrn(state, groupUrn));
  const indexQuote = useSelector(selectIssueValue(indexUrn ?? ""));
  const status = useActionStatus(actionStartFetchGroupIssueValues(groupUrn));
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const watchlist = useSelector(selectWatchlistItems);
  const followed = new Set(watchlist.map(({ issueUrn }) => issueUrn));

  if (!quotes?.length) {
    return isActionStatusError(status) ? (
      <QuotesFailure status={status} onRetry={retry} />
    ) : (
      <Loader />
    );
  }
  const changeSorting = () => {
    const label = isByName
      ? SnowplowLabels.SET_SORT_PERFORMANCE
      : SnowplowLabels.SET_SORT_ALPHABETICALLY;
    setByName(!isByName);
    dispatch(
      actionTrackActionStruckEvent(
        SnowplowCategories.MARKETS,
        SnowplowActions.CLICK,
        label,
        groupUrn,
        SnowplowPage.MARKETS_BOARD,
      ),
    );
  };
  return (
    <QuoteList
      section="Market"
      data={[...quotes].sort(isByName ? compareNameIssueValues : compareIssueValues)}
      ListHeaderComponent={
        indexQuote && (
          <IndexRow
            quote={indexQuote}
            onPress={() => openIndex(indexQuote.urn, groupUrn)}
            isByName={isByName}
            onSort={changeSorting}
          />
        )
      }
      renderItem={({ item, index }) => (
        <StockMarketIssueListItem
          {...quoteProps(item)}
          index={index}
          onPress={openIssue}
          showFavorite={isLoggedIn}
          inWatchlist={followed.has(item.urn)}
        />
      )}
      testID={MarketTestIds.marketBoard.issueList}
    />
  );
}
