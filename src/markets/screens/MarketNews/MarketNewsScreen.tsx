import { useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import {
  SnowplowActions,
  SnowplowArticleSource,
  SnowplowTransitionTypes,
} from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { NavigationService } from "@/navigation/navigationService";
import { takeTabPress } from "@/navigation/tabPresses";
import { MarketNewsContainer } from "./MarketNewsContainer";

const openArticle = (urn: string, articleUrns: string[]) =>
  NavigationService.navigate("Article", {
    urn,
    source: SnowplowArticleSource.MARKETS,
    action: SnowplowTransitionTypes.MARKET_FEED_CLICK,
    articleUrns,
  });

/** The news of the markets, day by day. */
export function MarketNewsScreen() {
  const dispatch = useDispatch();
  const { key } = useRoute();
  useFocusEffect(
    useCallback(() => {
      const transitionType = takeTabPress(key) ? SnowplowActions.CLICK : undefined;
      dispatch(actionTrackPageView(SnowplowPage.MARKETS_NEWS, { transitionType }));
    }, [dispatch, key]),
  );
  return <MarketNewsContainer onArticlePress={openArticle} />;
}
