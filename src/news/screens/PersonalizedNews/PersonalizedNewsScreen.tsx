import { useRoute } from "@react-navigation/native";
import { useRef } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import {
  SnowplowActions,
  SnowplowArticleSource,
  SnowplowTransitionTypes,
} from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import { NavigationService } from "@/navigation/navigationService";
import { takeTabPress } from "@/navigation/tabPresses";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { openTeaser } from "@/teasers/openTeaser";
import { PersonalizedNewsContainer } from "./PersonalizedNewsContainer";

/** Shows the news about the keywords and stocks that the reader follows. */
export function PersonalizedNewsScreen() {
  const dispatch = useDispatch();
  const { key } = useRoute();
  /**
   * True if the reader is navigating back to the personalized news from a screen opened from it.
   */
  const isReturning = useRef(false);
  useOnFocus(() => {
    const isClick = takeTabPress(key) || isReturning.current;
    isReturning.current = false;
    const transitionType = isClick ? SnowplowActions.CLICK : undefined;
    dispatch(actionTrackPageView(SnowplowPage.PERSONALISED_NEWS, { transitionType }));
  }, []);

  const openArticle: ArticlePress = (urn, options) => {
    isReturning.current = true;
    openTeaser(urn, options, {
      source: SnowplowArticleSource.PROFILE,
      action: SnowplowTransitionTypes.MY_NEWSFEED_CLICK,
    });
  };
  return (
    <PersonalizedNewsContainer
      onArticlePress={openArticle}
      navigateToKeywords={() => {
        isReturning.current = true;
        NavigationService.navigate("Keywords");
      }}
      navigateToWatchlist={() => NavigationService.navigate("Watchlist")}
    />
  );
}
