import { Fragment, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { AdvertisementFormat, adSizeTypes } from "@/content/model/feed/Advertisement";
import type { RecentArticleList } from "@/content/model/issue/StockMarketIssue";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { i18n } from "@/design/texts/i18n";
import { useTheme } from "@/design/theme/useTheme";
import { AdBanner } from "@/teasers/components/AdBanner/AdBanner";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import { adUnitAds } from "@/teasers/model/adUnits";
import { useStockColumns } from "../StockDetail/useStockColumns";

/** In a security's news list, an ad is shown before the article at this index. */
const FOURTH = 3;

type RecentStockNewsProps = {
  recentStockNews?: RecentArticleList;
  onRecentStockArticlePress: (urn: string) => void;
  /** The heading above a security's news, which is not rendered when there are no articles. */
  children?: ReactNode;
};

/** Lists the latest articles about a security. */
export function RecentStockNews({
  recentStockNews,
  onRecentStockArticlePress,
  children,
}: RecentStockNewsProps) {
  const { newsWidth } = useStockColumns();
  const articles = recentStockNews?.articles ?? [];
  if (!articles.length) {
    return <Ad unit={adUnitAds.stockNewsTop} format={AdvertisementFormat.topbanner} />;
  }
  return (
    <View style={styles.list} testID={StockTestIds.newsView}>
      {children}
      {articles.map(({ urn }, index) => (
        <Fragment key={urn}>
          {index === FOURTH && (
            <Ad unit={adUnitAds.stockNewsMid} format={AdvertisementFormat.midbanner} />
          )}
          <ArticleCellContainer
            urn={urn}
            index={index}
            cellType={ArticleCellTypes.MinimalSmall}
            width={newsWidth}
            hideSeparator={index === 0}
            fetchArticle={index === FOURTH}
            onPress={onRecentStockArticlePress}
          />
        </Fragment>
      ))}
    </View>
  );
}

function Ad({ unit, format }: { unit: string; format: AdvertisementFormat }) {
  const { inset2 } = useTheme().mainTheme.colors;
  return (
    <AdBanner
      adUnitId={unit}
      sizes={adSizeTypes[format]}
      title={i18n.t("markets.advertisement")}
      style={[styles.ad, { backgroundColor: inset2 }]}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  ad: { alignSelf: "center", marginBottom: Metrics.margins.base },
});
