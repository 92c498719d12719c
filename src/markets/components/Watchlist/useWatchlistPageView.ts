import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { SnowplowPage } from "@/analytics/model/pages";
import { usePageView } from "@/navigation/usePageView";

/** Reports each visit to a watchlist, with the way that led to it first. */
export function useWatchlistPageView(): void {
  const params = useRoute().params as { transitionType?: string } | undefined;
  const [transitionType] = useState(params?.transitionType);
  usePageView(SnowplowPage.PROFILE_SELECTION, { transitionType });
}
