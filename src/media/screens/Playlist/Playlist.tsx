import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch, useSelector } from "react-redux";
import {
  getSubscription,
  selectIsSubscriptionKnown,
  subscriptionFetch,
} from "@/core/state/subscription";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { PaywallDenied } from "@/teasers/components/Paywall/PaywallDenied";
import { EpisodeList } from "../../components/EpisodeList/EpisodeList";
import { ListStart } from "../../components/EpisodeList/ListStart";
import { usePlaylistClips } from "../../queries/episodes";
import { usePlaylistQuery } from "../../queries/playlists";
import { PlaylistHeader } from "./PlaylistHeader";

const { view, flatList } = PodcastTestIds.playlist;

/** A programme and its episodes, which play one after another. Some are for subscribers. */
export function Playlist({ mediaId, sponsored }: { mediaId: string; sponsored?: boolean }) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const isSubscriber = useSelector(getSubscription) !== undefined;
  const isSubscriptionKnown = useSelector(selectIsSubscriptionKnown);
  const { login } = useAuthentication();
  const query = usePlaylistQuery(mediaId, sponsored);
  const clips = usePlaylistClips(mediaId);

  // Also after a login on this page, and on the way back from the offer's.
  useFocusEffect(
    useCallback(() => {
      if (isLoggedIn) dispatch(subscriptionFetch());
    }, [dispatch, isLoggedIn]),
  );

  const { data: playlist, error, isPaused, refetch } = query;
  if (playlist === undefined) {
    return <ListStart error={error} isPaused={isPaused} onRetry={refetch} />;
  }
  if (playlist?.premium && !(isLoggedIn && isSubscriber)) {
    // A subscriber never sees the paywall, not even for a moment.
    return isLoggedIn && !isSubscriptionKnown ? (
      <ListStart error={undefined} isPaused={false} onRetry={refetch} />
    ) : (
      <PaywallDenied playlist={playlist} action={() => login()} />
    );
  }
  return (
    <EpisodeList
      query={clips}
      header={playlist ? <PlaylistHeader playlist={playlist} /> : undefined}
      playlist={playlist ?? undefined}
      ids={{ view, flatList, row: flatList }}
    />
  );
}
