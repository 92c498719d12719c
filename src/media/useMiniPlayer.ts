import { useSelector } from "react-redux";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { usePlayback } from "./playback";
import { selectMorningPodcast } from "./state/podcast";

/**
 * Returns the mini player's episode: the loaded one, or else the morning episode unless the reader
 * dismissed it.
 */
export function useMiniPlayer(): PodcastClip | undefined {
  const isOffered = useSelector(selectMorningPodcast)?.show;
  return usePlayback(({ episode, morning }) => episode ?? (isOffered ? morning : undefined));
}
