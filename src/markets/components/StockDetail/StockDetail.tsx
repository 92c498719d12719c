import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { getStockMarketName } from "../../model/getStockMarketName";
import { DataConnect } from "../DataConnect/DataConnect";
import { RecentStockNews } from "../RecentStockNews/RecentStockNews";
import { StockGraphData } from "../StockGraphData/StockGraphData";
import { StockColumns } from "./StockColumns";
import { useStockColumns } from "./useStockColumns";

type StockDetailProps = {
  /** What scrolls above the figures. */
  header: ReactNode;
  stockMarketIssue: StockMarketIssue;
  onRecentStockArticlePress: (urn: string) => void;
};

/** Renders a security's figures, its news and the funds that hold it. */
export function StockDetail({
  header,
  stockMarketIssue,
  onRecentStockArticlePress,
}: StockDetailProps) {
  const { isWide } = useStockColumns();
  const { ticker, fullName, embedded, funds } = stockMarketIssue;
  const fundsBlock = funds && <DataConnect items={funds} />;
  return (
    <StockColumns
      figures={
        <>
          {header}
          <StockGraphData stockMarketIssue={stockMarketIssue} />
          {isWide && fundsBlock}
        </>
      }
      news={
        <>
          <RecentStockNews
            recentStockNews={embedded?.recentArticles?.[0]}
            onRecentStockArticlePress={onRecentStockArticlePress}
          >
            <StyledText
              fontClass={FontClass.UiH2}
              role="heading"
              aria-level={2}
              style={styles.newsTitle}
              testID={StockTestIds.newsTitle}
            >
              {i18n.t("markets.details.news.title") + getStockMarketName(ticker, fullName)}
            </StyledText>
          </RecentStockNews>
          {!isWide && fundsBlock}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  newsTitle: { marginHorizontal: Metrics.margins.base, marginTop: Metrics.margins.large },
});
