import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";

/** The listed companies that an article is about; draws nothing yet. */
export function ArticleTickerList(_props: { issues: readonly StockMarketIssue[] }) {
  return null;
}
