import { View } from "react-native";
import { isTablet } from "@/design/device";
import { StockTestIds } from "@/design/testIds/stock";
import type { IssueValue } from "../../model/IssueValue";
import { QuoteList } from "../QuoteList/QuoteList";
import { quoteProps } from "../StockMarketIssueListItem/quoteProps";
import { StockMarketIssueListItem } from "../StockMarketIssueListItem/StockMarketIssueListItem";

type StockMarketIssuesProps = {
  stockMarketIssues: readonly IssueValue[];
  navigateToIssue: (urn: string) => void;
};

export function StockMarketIssues({ stockMarketIssues, navigateToIssue }: StockMarketIssuesProps) {
  const draw = (quote: IssueValue, index: number) => (
    <StockMarketIssueListItem
      key={quote.urn}
      {...quoteProps(quote)}
      index={index}
      onPress={navigateToIssue}
    />
  );
  // On tablets the whole page scrolls, so the securities in a stock index are rendered in a plain
  // view instead of a scrolling list.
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
