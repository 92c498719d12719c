import { type RouteProp, useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import type { RootRoutes } from "@/navigation/model/routes";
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
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(fromPage, { assetUrn: urn, transitionType }));
    }, [dispatch, fromPage, urn, transitionType]),
  );
  return <StockPage urn={urn} onRecentStockArticlePress={openArticle} />;
}
