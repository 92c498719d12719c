import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { portfolioShortcut } from "@/navigation/model/shortcuts";
import { useVisit } from "@/navigation/useVisit";
import { assistant } from "@/platform/system/assistant";

/** Tracks each visit to the portfolio list. The first visit includes its transition type. */
export function useWalletVisit(): void {
  const dispatch = useDispatch();
  useVisit((transitionType) => {
    dispatch(actionTrackPageView(SnowplowPage.PROFILE_PORTFOLIO_LIST, { transitionType }));
    assistant.donate(portfolioShortcut());
  });
}
