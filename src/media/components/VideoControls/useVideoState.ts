import { useEffect, useState } from "react";
import type { VideoPlayer } from "@/platform/views/video";
import { listenTo } from "@/platform/views/video/listenTo";

type VideoState = {
  /** Between the reader's press and the picture. */
  isBusy: boolean;
  isAd: boolean;
  hasFailed: boolean;
};

/** What the reader must be told of a video besides its picture. */
export function useVideoState(player: VideoPlayer): VideoState {
  const [state, setState] = useState<VideoState>(() => ({
    // One that starts by itself has been asked to before it had controls.
    isBusy: !player.paused,
    isAd: player.isAdPlaying,
    hasFailed: false,
  }));
  useEffect(() => {
    const change = (news: Partial<VideoState>) => setState((known) => ({ ...known, ...news }));
    return listenTo(player, {
      play: () => change({ isBusy: true, hasFailed: false }),
      waiting: () => change({ isBusy: !player.paused }),
      playing: () => change({ isBusy: false }),
      pause: () => change({ isBusy: false }),
      ended: () => change({ isBusy: false }),
      error: () => change({ isBusy: false, hasFailed: true }),
      adbreakbegin: () => change({ isAd: true }),
      adbreakend: () => change({ isAd: false }),
    });
  }, [player]);
  return state;
}
