import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";

type IndexTopTabsProps = { stockMarketIssue: StockMarketIssue; stockMarketGroupUrn: string };

/** An index on a phone: its members, its news and its chart; draws nothing yet. */
export function IndexTopTabs(_props: IndexTopTabsProps) {
  return null;
}
