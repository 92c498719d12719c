import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { SnowplowPage } from "@/analytics/model/pages";
import { usePageView } from "@/navigation/usePageView";

/**
 * Sends an analytics page view for each visit to the watchlist. Every page view reports how the
 * reader first reached the screen.
 */
export function useWatchlistPageView(): void {
  const params = useRoute().params as { transitionType?: string } | undefined;
  const [transitionType] = useState(params?.transitionType);
  usePageView(SnowplowPage.PROFILE_SELECTION, { transitionType });
}
