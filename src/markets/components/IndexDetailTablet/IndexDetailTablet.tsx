import { ScrollView, StyleSheet, View } from "react-native";
import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { MarketConfig } from "@/core/config/marketConfig";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { NavigationService } from "@/navigation/navigationService";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { getStockMarketName } from "../../model/getStockMarketName";
import { MarketLiveTablet } from "../MarketLiveTablet/MarketLiveTablet";
import { RecentStockNews } from "../RecentStockNews/RecentStockNews";
import { useHalfwayRead } from "../StockDetail/useHalfwayRead";
import { useStockColumns } from "../StockDetail/useStockColumns";
import { StockGraphData } from "../StockGraphData/StockGraphData";
import { StockMarketIssuesContainer } from "../StockMarketIssues/StockMarketIssuesContainer";

const openIssue = (urn: string) => NavigationService.navigate("Stock", { urn });

const openBlog: ArticlePress = (urn, options) =>
  NavigationService.navigate("BlogArticle", {
    urn,
    postUrn: options?.postUrn,
    source: SnowplowArticleSource.MARKETS,
    isStandAloneArticle: true,
  });

type IndexDetailTabletProps = {
  stockMarketIssue: StockMarketIssue;
  stockMarketGroupUrn: string;
  onRecentStockArticlePress: (urn: string) => void;
};

/** An index on a tablet: chart and members beside the news. */
export function IndexDetailTablet({
  stockMarketIssue,
  stockMarketGroupUrn,
  onRecentStockArticlePress,
}: IndexDetailTabletProps) {
  const { separator } = useTheme().mainTheme.colors;
  const { isWide, graphWidth, newsWidth } = useStockColumns();
  const onScroll = useHalfwayRead();
  const { ticker, fullName, embedded } = stockMarketIssue;
  const news = embedded?.recentArticles?.[0];
  return (
    <ScrollView onScroll={onScroll} testID={StockTestIds.stockDetail.scrollview}>
      <View style={isWide && styles.columns}>
        <View style={[{ width: graphWidth }, isWide && [styles.left, { borderColor: separator }]]}>
          <StockGraphData stockMarketIssue={stockMarketIssue} />
          <StockMarketIssuesContainer
            stockMarketGroupUrn={stockMarketGroupUrn}
            navigateToIssue={openIssue}
          />
        </View>
        <View style={{ width: newsWidth }}>
          {news?.articles ? (
            <RecentStockNews
              recentStockNews={news}
              onRecentStockArticlePress={onRecentStockArticlePress}
            >
              <StyledText
                role="heading"
                fontClass={FontClass.UiLabel1}
                style={styles.title}
                testID={StockTestIds.newsTitle}
              >
                {`${getStockMarketName(ticker, fullName)} ${i18n.t("markets.index.news.title")}`}
              </StyledText>
            </RecentStockNews>
          ) : (
            <MarketLiveTablet urn={MarketConfig.blog.urn} onArticleBlogPress={openBlog} />
          )}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row" },
  left: { borderRightWidth: 1 },
  title: {
    paddingTop: Metrics.baseMargin,
    paddingLeft: Metrics.baseMargin,
    textTransform: "uppercase",
  },
});
