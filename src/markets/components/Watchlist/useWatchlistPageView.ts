import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { SnowplowPage } from "@/analytics/model/pages";
import { usePageView } from "@/navigation/usePageView";

/** Tracks each visit to the watchlist with the transition type that first opened it. */
export function useWatchlistPageView(): void {
  const params = useRoute().params as { transitionType?: string } | undefined;
  const [transitionType] = useState(params?.transitionType);
  usePageView(SnowplowPage.PROFILE_SELECTION, { transitionType });
}
