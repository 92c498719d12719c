import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { marketShortcut } from "@/navigation/model/shortcuts";
import { useVisit } from "@/navigation/useVisit";
import { assistant } from "@/platform/system/assistant";
import { MarketOverviewContainer } from "./MarketOverviewContainer";

export function MarketOverviewScreen() {
  const dispatch = useDispatch();

  useVisit((transitionType) => {
    dispatch(actionTrackPageView(SnowplowPage.MARKETS, { transitionType }));
    assistant.donate(marketShortcut());
  });
  return <MarketOverviewContainer />;
}
