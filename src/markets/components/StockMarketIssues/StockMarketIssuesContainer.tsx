import { useSelector } from "react-redux";
import { isActionStatusError } from "@/core/state/actionStatuses";
import { useActionStatus } from "@/core/useActionStatus";
import { compareIssueValues } from "../../model/compareIssues";
import { useGroupQuotePolling } from "../../queries/useQuotePolling";
import {
  actionStartFetchGroupIssueValues,
  type IssueValuesState,
  selectIssueValuesByGroupUrn,
} from "../../state/issueValues";
import { QuotesFailure } from "../QuoteList/QuotesFailure";
import { StockMarketIssues } from "./StockMarketIssues";
import { StockMarketIssuesSkeletonLoader } from "./StockMarketIssuesSkeletonLoader";

type State = { market: { issueValues: IssueValuesState } };

type StockMarketIssuesContainerProps = {
  stockMarketGroupUrn: string;
  navigateToIssue: (urn: string) => void;
};

/** The members of an index, the best of the day first. */
export function StockMarketIssuesContainer({
  stockMarketGroupUrn,
  navigateToIssue,
}: StockMarketIssuesContainerProps) {
  const retry = useGroupQuotePolling(stockMarketGroupUrn);
  const quotes = useSelector((state: State) =>
    selectIssueValuesByGroupUrn(state, stockMarketGroupUrn),
  );
  const status = useActionStatus(actionStartFetchGroupIssueValues(stockMarketGroupUrn));
  if (quotes) {
    const sorted = [...quotes].sort(compareIssueValues);
    return <StockMarketIssues stockMarketIssues={sorted} navigateToIssue={navigateToIssue} />;
  }
  if (isActionStatusError(status)) return <QuotesFailure status={status} onRetry={retry} />;
  return <StockMarketIssuesSkeletonLoader />;
}
