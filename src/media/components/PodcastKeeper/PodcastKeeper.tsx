import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { outcomeOfQuery } from "@/core/load/loadState";
import { useRecovery } from "@/core/load/useRecovery";
import { setPlayback, useNowPlaying } from "../../playback";
import { useMorningPodcast } from "../../queries/episodes";
import {
  actionAddRecentlyListened,
  actionSetMorningPodcast,
  selectMorningPodcast,
} from "../../state/podcast";

/**
 * A component without UI that offers each new episode of the morning podcast in the mini player,
 * and records which episodes the reader has played.
 */
export function PodcastKeeper() {
  const dispatch = useDispatch();

  const playing = useNowPlaying()?.mediaId;
  useEffect(() => {
    if (playing) dispatch(actionAddRecentlyListened(playing));
  }, [dispatch, playing]);

  const query = useMorningPodcast();
  const { data: morning, refetch } = query;
  useRecovery(outcomeOfQuery(query), () => refetch({ cancelRefetch: false }));
  const offered = useSelector(selectMorningPodcast)?.urn;
  useEffect(() => {
    setPlayback({ morning: morning ?? undefined });
    if (morning && morning.mediaId !== offered) dispatch(actionSetMorningPodcast(morning.mediaId));
  }, [dispatch, morning, offered]);

  return null;
}
