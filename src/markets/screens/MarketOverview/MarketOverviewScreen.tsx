import { type RouteProp, useFocusEffect, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import type { Routes } from "@/navigation/model/routes";
import { marketShortcut } from "@/navigation/model/shortcuts";
import { assistant } from "@/platform/assistant";
import { MarketOverviewContainer } from "./MarketOverviewContainer";

type Navigation = {
  setParams: (params: Routes["MarketOverview"]) => void;
  isFocused: () => boolean;
};

/** The first page of the markets, composed for the reader. */
export function MarketOverviewScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation<Navigation>();
  const transitionType = useRoute<RouteProp<Routes, "MarketOverview">>().params?.transitionType;

  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(SnowplowPage.MARKETS, { transitionType }));
      assistant.donate(marketShortcut());
      return () => {
        // The next visit is not of the same kind.
        if (transitionType && !navigation.isFocused()) {
          navigation.setParams({ transitionType: undefined });
        }
      };
    }, [dispatch, navigation, transitionType]),
  );
  return <MarketOverviewContainer />;
}
