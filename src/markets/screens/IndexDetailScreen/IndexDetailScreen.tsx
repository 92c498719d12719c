import { type RouteProp, useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowActions } from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import type { RootRoutes } from "@/navigation/model/routes";
import { StockPage } from "../../components/StockDetail/StockPage";
import { openRecentArticle } from "../../openRecentArticle";

const openArticle = (urn: string) => openRecentArticle(urn, SnowplowActions.CLICK);

/** An index with the issues that it measures. */
export function IndexDetailScreen() {
  const { urn, stockMarketGroupUrn, transitionType } =
    useRoute<RouteProp<RootRoutes, "Index">>().params;
  const dispatch = useDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    const options = { assetUrn: stockMarketGroupUrn, transitionType };
    dispatch(actionTrackPageView(SnowplowPage.INDEX, options));
  }, []);
  return (
    <StockPage
      urn={urn}
      stockMarketGroupUrn={stockMarketGroupUrn}
      onRecentStockArticlePress={openArticle}
    />
  );
}
