import { StyleSheet } from "react-native";
import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { MarketConfig } from "@/core/config/marketConfig";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { NavigationService } from "@/navigation/navigationService";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { getStockMarketName } from "../../model/getStockMarketName";
import { openIssue } from "../../openIssue";
import { MarketLiveTablet } from "../MarketLiveTablet/MarketLiveTablet";
import { RecentStockNews } from "../RecentStockNews/RecentStockNews";
import { StockColumns } from "../StockDetail/StockColumns";
import { StockGraphData } from "../StockGraphData/StockGraphData";
import { StockMarketIssuesContainer } from "../StockMarketIssues/StockMarketIssuesContainer";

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

/** Renders a stock index on a tablet, with its chart and members beside the news. */
export function IndexDetailTablet({
  stockMarketIssue,
  stockMarketGroupUrn,
  onRecentStockArticlePress,
}: IndexDetailTabletProps) {
  const { ticker, fullName, embedded } = stockMarketIssue;
  const news = embedded?.recentArticles?.[0];
  return (
    <StockColumns
      figures={
        <>
          <StockGraphData stockMarketIssue={stockMarketIssue} />
          <StockMarketIssuesContainer
            stockMarketGroupUrn={stockMarketGroupUrn}
            navigateToIssue={openIssue}
          />
        </>
      }
      news={
        news?.articles ? (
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
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  title: {
    paddingTop: Metrics.baseMargin,
    paddingLeft: Metrics.baseMargin,
    textTransform: "uppercase",
  },
});
