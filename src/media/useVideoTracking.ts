import { useRef } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPodcastAction } from "@/analytics/model/vocabulary";
import { actionTrackVideoInteraction } from "@/analytics/state/trackingActions";
import type { Video } from "@/content/model/media/Video";
import type { VideoPlayer } from "@/platform/views/video";

/** Analytics gets a start event only for videos that are longer than this many milliseconds. */
const LONGEST_UNCOUNTED = 30_000;

/** Tracks the reader's interactions with a video and the player's own events. */
export function useVideoTracking({ videoId, title = "", series }: Video) {
  const dispatch = useDispatch();
  const seconds = useRef(0);

  const trackVideoInteraction = (action: string) => {
    dispatch(
      actionTrackVideoInteraction(series.name ?? "", videoId, title, action, seconds.current),
    );
  };
  const trackPlayer = (player: VideoPlayer) => {
    seconds.current = 0;
    player.on("timeupdate", () => {
      seconds.current = Math.floor(player.currentTime / 1000);
    });
    player.on("loadedmetadata", () => {
      if (player.duration > LONGEST_UNCOUNTED) trackVideoInteraction(SnowplowPodcastAction.INIT);
    });
    player.on("seeked", () => trackVideoInteraction(SnowplowPodcastAction.SEEKED));
    player.on("ended", () => trackVideoInteraction(SnowplowPodcastAction.ENDED));
    player.on("destroy", () => trackVideoInteraction(SnowplowPodcastAction.DESTROY));
  };
  return { trackVideoInteraction, trackPlayer };
}
