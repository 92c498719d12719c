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
import { SnowplowArticleSource, SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import type { Routes } from "@/navigation/model/routes";
import { openTeaser } from "@/teasers/openTeaser";
import { NewsTimelineContainer } from "./NewsTimelineContainer";

const openArticle = (urn: string) =>
  openTeaser(urn, undefined, {
    source: SnowplowArticleSource.MOST_RECENT,
    action: SnowplowTransitionTypes.MOST_RECENT_CLICK,
  });

/** The latest articles, day by day. */
export function NewsTimeLineScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation<NavigationProp<Routes, "MostRecent">>();
  const transitionType = useRoute<RouteProp<Routes, "MostRecent">>().params?.transitionType;

  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(SnowplowPage.MOST_RECENT, { transitionType }));
      return () => {
        // The next visit is not of the same kind.
        if (transitionType && !navigation.isFocused()) {
          navigation.setParams({ transitionType: undefined });
        }
      };
    }, [dispatch, navigation, transitionType]),
  );

  return <NewsTimelineContainer navigateToArticle={openArticle} />;
}
