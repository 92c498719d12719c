import { useSelector } from "react-redux";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { usePlayback } from "./playback";
import { selectMorningPodcast } from "./state/podcast";

/**
 * Returns the podcast episode that the mini player shows: the loaded episode, or else today's
 * morning podcast unless the reader dismissed it.
 */
export function useMiniPlayer(): PodcastClip | undefined {
  const isOffered = useSelector(selectMorningPodcast)?.show;
  return usePlayback(({ episode, morning }) => episode ?? (isOffered ? morning : undefined));
}
