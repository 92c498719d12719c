import { ScrollView, StyleSheet, View } from "react-native";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { getStockMarketName } from "../../model/getStockMarketName";
import { DataConnect } from "../DataConnect/DataConnect";
import { RecentStockNews } from "../RecentStockNews/RecentStockNews";
import { StockGraphData } from "../StockGraphData/StockGraphData";
import { useHalfwayRead } from "./useHalfwayRead";
import { useStockColumns } from "./useStockColumns";

type StockDetailProps = {
  stockMarketIssue: StockMarketIssue;
  onRecentStockArticlePress: (urn: string) => void;
};

/** The figures of an issue, the news about it and the funds that hold it. */
export function StockDetail({ stockMarketIssue, onRecentStockArticlePress }: StockDetailProps) {
  const { separator } = useTheme().mainTheme.colors;
  const { isWide, graphWidth, newsWidth } = useStockColumns();
  const onScroll = useHalfwayRead();
  const { ticker, fullName, embedded, funds } = stockMarketIssue;
  const fundsBlock = funds && <DataConnect items={funds} />;
  return (
    <ScrollView onScroll={onScroll} testID={StockTestIds.stockDetail.scrollview}>
      <View style={isWide && styles.columns}>
        <View style={[{ width: graphWidth }, isWide && [styles.graph, { borderColor: separator }]]}>
          <StockGraphData stockMarketIssue={stockMarketIssue} />
          {isWide && fundsBlock}
        </View>
        <View style={{ width: newsWidth }}>
          <RecentStockNews
            recentStockNews={embedded?.recentArticles?.[0]}
            onRecentStockArticlePress={onRecentStockArticlePress}
          >
            <StyledText
              fontClass={FontClass.UiH2}
              role="heading"
              style={styles.newsTitle}
              testID={StockTestIds.newsTitle}
            >
              {i18n.t("markets.details.news.title") + getStockMarketName(ticker, fullName)}
            </StyledText>
          </RecentStockNews>
        </View>
        {!isWide && fundsBlock}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row" },
  graph: { borderRightWidth: 1 },
  newsTitle: { marginHorizontal: Metrics.margins.base, marginTop: Metrics.margins.large },
});
