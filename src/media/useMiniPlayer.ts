import { useSelector } from "react-redux";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { usePlayback } from "./playback";
import { selectMorningPodcast } from "./state/podcast";

/** The episode over the tabs: the one that is loaded, or else this morning's, until it is closed. */
export function useMiniPlayer(): PodcastClip | undefined {
  const isOffered = useSelector(selectMorningPodcast)?.show;
  return usePlayback(({ episode, morning }) => episode ?? (isOffered ? morning : undefined));
}
