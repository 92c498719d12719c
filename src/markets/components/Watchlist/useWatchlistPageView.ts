import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { SnowplowPage } from "@/analytics/model/pages";
import { usePageView } from "@/navigation/usePageView";

/**
 * Sends a page view for each watchlist visit, with the way in which the screen was first opened.
 */
export function useWatchlistPageView(): void {
  const params = useRoute().params as { transitionType?: string } | undefined;
  const [transitionType] = useState(params?.transitionType);
  usePageView(SnowplowPage.PROFILE_SELECTION, { transitionType });
}
