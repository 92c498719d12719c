import { type RouteProp, useFocusEffect, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { PodcastTestIds } from "@/design/testIds/podcast";
import type { Routes } from "@/navigation/model/routes";
import { podcastShortcut } from "@/navigation/model/shortcuts";
import { assistant } from "@/platform/assistant";
import { EpisodeList } from "../../components/EpisodeList/EpisodeList";
import { useRecentEpisodes } from "../../queries/episodes";

const { view, flatList } = PodcastTestIds.recentEpisodes;

type Navigation = {
  setParams: (params: Routes["RecentEpisodes"]) => void;
  isFocused: () => boolean;
};

/** The newest episodes of all programmes. */
export function PodcastsRecentEpisodesScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation<Navigation>();
  const transitionType = useRoute<RouteProp<Routes, "RecentEpisodes">>().params?.transitionType;

  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(SnowplowPage.PODCASTS_RECENT_EPISODES, { transitionType }));
      assistant.donate(podcastShortcut());
      return () => {
        // The next visit is not of the same kind.
        if (transitionType && !navigation.isFocused()) {
          navigation.setParams({ transitionType: undefined });
        }
      };
    }, [dispatch, navigation, transitionType]),
  );
  return <EpisodeList query={useRecentEpisodes()} ids={{ view, flatList, row: flatList }} />;
}
