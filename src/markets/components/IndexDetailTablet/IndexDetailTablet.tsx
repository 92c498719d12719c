import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";

type IndexDetailTabletProps = {
  stockMarketIssue: StockMarketIssue;
  stockMarketGroupUrn: string;
  navigateToIssue?: (urn: string) => void;
  onArticleBlogPress?: (urn: string, options?: { postUrn?: string }) => void;
  onRecentStockArticlePress: (urn: string) => void;
};

/** An index on a tablet: chart and members beside the news; draws nothing yet. */
export function IndexDetailTablet(_props: IndexDetailTabletProps) {
  return null;
}
