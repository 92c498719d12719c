import { type RouteProp, useRoute } from "@react-navigation/native";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import type { RootRoutes } from "@/navigation/model/routes";
import { usePageView } from "@/navigation/usePageView";
import { StockPage } from "../../components/StockDetail/StockPage";
import { openRecentArticle } from "../../openRecentArticle";

const openArticle = (urn: string) =>
  openRecentArticle(urn, SnowplowTransitionTypes.STOCKDETAIL_FEED_CLICK);

export function StockDetailScreen() {
  const {
    urn,
    transitionType,
    fromPage = SnowplowPage.MARKETS_STOCK,
  } = useRoute<RouteProp<RootRoutes, "Stock">>().params;
  usePageView(fromPage, { assetUrn: urn, transitionType });
  return <StockPage urn={urn} onRecentStockArticlePress={openArticle} />;
}
