import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { portfolioShortcut } from "@/navigation/model/shortcuts";
import { useVisit } from "@/navigation/useVisit";
import { assistant } from "@/platform/system/assistant";

/**
 * Sends an analytics page view for each visit to the portfolio list. The first one also reports how
 * the reader reached the screen.
 */
export function useWalletVisit(): void {
  const dispatch = useDispatch();
  useVisit((transitionType) => {
    dispatch(actionTrackPageView(SnowplowPage.PROFILE_PORTFOLIO_LIST, { transitionType }));
    assistant.donate(portfolioShortcut());
  });
}
