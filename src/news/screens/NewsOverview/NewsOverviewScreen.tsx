import {
  type NavigationProp,
  type RouteProp,
  useFocusEffect,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import {
  SnowplowActions,
  SnowplowArticleSource,
  SnowplowTransitionTypes,
} from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { actionCheckFeedbackConditions } from "@/core/state/feedback";
import type { Routes } from "@/navigation/model/routes";
import { headlineShortcut } from "@/navigation/model/shortcuts";
import { NavigationService } from "@/navigation/navigationService";
import { assistant } from "@/platform/assistant";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { openTeaser } from "@/teasers/openTeaser";
import { NewsOverviewContainer } from "./NewsOverviewContainer";

const { HOMEPAGE_FEED_CLICK, HOMEPAGE_MOST_RECENT_CLICK } = SnowplowTransitionTypes;

const openArticle: ArticlePress = (urn, options) =>
  openTeaser(urn, options, { action: HOMEPAGE_FEED_CLICK });

const openBlog: ArticlePress = (urn, options) =>
  openTeaser(urn, options, { source: SnowplowArticleSource.NEWS, action: SnowplowActions.CLICK });

/** The home page. */
export function NewsOverviewScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation<NavigationProp<Routes, "Headlines">>();
  const transitionType = useRoute<RouteProp<Routes, "Headlines">>().params?.transitionType;

  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(SnowplowPage.NEWS, { transitionType }));
      dispatch(actionCheckFeedbackConditions());
      assistant.donate(headlineShortcut());
      return () => {
        // The next visit is not of the same kind.
        if (transitionType && !navigation.isFocused()) {
          navigation.setParams({ transitionType: undefined });
        }
      };
    }, [dispatch, navigation, transitionType]),
  );

  return (
    <NewsOverviewContainer
      onArticlePress={openArticle}
      onBlogPress={openBlog}
      navigateToMostRecent={() =>
        NavigationService.navigate("MostRecent", { transitionType: HOMEPAGE_MOST_RECENT_CLICK })
      }
      navigateToOpinionFeed={() => NavigationService.navigate("Opinion")}
    />
  );
}
