import { View } from "react-native";
import { isTablet } from "@/design/device";
import { StockTestIds } from "@/design/testIds/stock";
import { getStockMarketName } from "../../model/getStockMarketName";
import type { IssueValue } from "../../model/IssueValue";
import { QuoteList } from "./QuoteList";
import { StockMarketIssueListItem } from "./StockMarketIssueListItem";

type StockMarketIssuesProps = {
  stockMarketIssues: readonly IssueValue[];
  navigateToIssue: (urn: string) => void;
};

export function StockMarketIssues({ stockMarketIssues, navigateToIssue }: StockMarketIssuesProps) {
  const draw = (quote: IssueValue, index: number) => (
    <StockMarketIssueListItem
      key={quote.urn}
      urn={quote.urn}
      name={getStockMarketName(quote.ticker, quote.fullName)}
      lastPrice={quote.lastPrice}
      currency={quote.currency}
      dayChangePercentage={quote.dayChangePercentage}
      dayChangePercentageIncrease={quote.dayChangePercentageIncrease}
      progression={quote.progression}
      index={index}
      onPress={navigateToIssue}
    />
  );
  // On tablets the page around it scrolls as a whole.
  if (isTablet()) {
    return <View testID={StockTestIds.index.issues.list}>{stockMarketIssues.map(draw)}</View>;
  }
  return (
    <QuoteList
      section="Market"
      data={stockMarketIssues}
      renderItem={({ item, index }) => draw(item, index)}
      testID={StockTestIds.index.issues.list}
    />
  );
}
