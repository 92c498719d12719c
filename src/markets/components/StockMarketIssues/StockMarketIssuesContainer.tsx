import { useSelector } from "react-redux";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { compareIssueValues } from "../../model/compareIssues";
import { useGroupQuotePolling } from "../../queries/useQuotePolling";
import { type IssueValuesState, selectIssueValuesByGroupUrn } from "../../state/issueValues";
import { StockMarketIssues } from "./StockMarketIssues";
import { StockMarketIssuesSkeletonLoader } from "./StockMarketIssuesSkeletonLoader";

type State = { market: { issueValues: IssueValuesState } };

type StockMarketIssuesContainerProps = {
  stockMarketGroupUrn: string;
  navigateToIssue: (urn: string) => void;
};

/** Lists the members of an index, highest day change first. */
export function StockMarketIssuesContainer({
  stockMarketGroupUrn,
  navigateToIssue,
}: StockMarketIssuesContainerProps) {
  const quotes = useSelector((state: State) =>
    selectIssueValuesByGroupUrn(state, stockMarketGroupUrn),
  );
  const load = useGroupQuotePolling(stockMarketGroupUrn, quotes !== undefined);
  const sorted = quotes && [...quotes].sort(compareIssueValues);
  return (
    <>
      {sorted && <StockMarketIssues stockMarketIssues={sorted} navigateToIssue={navigateToIssue} />}
      <LoadStatus load={load} skeleton={<StockMarketIssuesSkeletonLoader />} />
    </>
  );
}
