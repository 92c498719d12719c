import { type RouteProp, useFocusEffect, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import type { Routes } from "@/navigation/model/routes";
import { portfolioShortcut } from "@/navigation/model/shortcuts";
import { assistant } from "@/platform/assistant";

type Navigation = { setParams: (params: Routes["Wallet"]) => void; isFocused: () => boolean };

/** Reports each visit to the portfolios, the first with the way that led to it. */
export function useWalletVisit(): void {
  const dispatch = useDispatch();
  const navigation = useNavigation<Navigation>();
  const transitionType = useRoute<RouteProp<Routes, "Wallet">>().params?.transitionType;
  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(SnowplowPage.PROFILE_PORTFOLIO_LIST, { transitionType }));
      assistant.donate(portfolioShortcut());
      return () => {
        // The next visit is not of the same kind.
        if (transitionType && !navigation.isFocused()) {
          navigation.setParams({ transitionType: undefined });
        }
      };
    }, [dispatch, navigation, transitionType]),
  );
}
