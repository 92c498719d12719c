import type { PodcastClip } from "@/content/model/Podcast";

/** The clip that the player over the tabs shows; nothing plays yet. */
export function useMiniPlayer(): PodcastClip | undefined {
  return undefined;
}
