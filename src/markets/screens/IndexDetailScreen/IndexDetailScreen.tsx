import { type RouteProp, useRoute } from "@react-navigation/native";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowActions } from "@/analytics/model/vocabulary";
import type { RootRoutes } from "@/navigation/model/routes";
import { useOpeningView } from "@/navigation/usePageView";
import { StockPage } from "../../components/StockDetail/StockPage";
import { openRecentArticle } from "../../openRecentArticle";

const openArticle = (urn: string) => openRecentArticle(urn, SnowplowActions.CLICK);

/** Shows a stock index and its members. */
export function IndexDetailScreen() {
  const { urn, stockMarketGroupUrn, transitionType } =
    useRoute<RouteProp<RootRoutes, "Index">>().params;
  useOpeningView(SnowplowPage.INDEX, { assetUrn: stockMarketGroupUrn, transitionType });
  return (
    <StockPage
      urn={urn}
      stockMarketGroupUrn={stockMarketGroupUrn}
      onRecentStockArticlePress={openArticle}
    />
  );
}
