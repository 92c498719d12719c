import { useQueryClient } from "@tanstack/react-query";
import { useDispatch } from "react-redux";
import {
  SnowplowActions,
  SnowplowArticleSource,
  SnowplowLocations,
  SnowplowRecommendationListname,
  SnowplowTransitionTypes,
} from "@/analytics/model/vocabulary";
import { actionTrackRecommendedArticles } from "@/analytics/state/trackingActions";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { NavigationService } from "@/navigation/navigationService";
import type { MarketArticle } from "@/portfolio/model/MarketArticle";
import { type MarketFeed, marketFeedKey } from "../../queries/useMarketFeed";

/** Returns a function that tracks an action on a recommended article and ignores other articles. */
export function useRecommendationTracking() {
  const dispatch = useDispatch();
  return (action: string, article?: MarketArticle) => {
    if (!article?.requestId) return;
    dispatch(
      actionTrackRecommendedArticles(
        action,
        [String(extractIdFromUrn(article.urn))],
        article.recommendationType,
        article.requestId,
        SnowplowRecommendationListname.RECOMMENDER_FILTERED_NODES,
        article.recommendationUserGroup,
        SnowplowLocations.CATEGORY_MARKETS,
      ),
    );
  };
}

/**
 * Returns a function that opens an article of the market overview. It reads the feed from the cache
 * on press, so cells need not subscribe to the feed.
 */
export function useMarketArticlePress() {
  const queryClient = useQueryClient();
  const track = useRecommendationTracking();
  return (urn: string) => {
    const shown = { queryKey: marketFeedKey, type: "active" } as const;
    const [[, feed] = []] = queryClient.getQueriesData<MarketFeed>(shown);
    track(
      SnowplowActions.CLICK,
      feed?.marketPersonalFeed.find(({ article }) => article?.urn === urn)?.article,
    );
    NavigationService.navigate("Article", {
      urn,
      source: SnowplowArticleSource.MARKETS,
      action: SnowplowTransitionTypes.MARKET_FEED_CLICK,
      articleUrns: feed?.articleUrns,
    });
  };
}
