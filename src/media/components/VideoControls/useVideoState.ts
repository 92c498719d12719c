import { useEffect, useState } from "react";
import type { VideoPlayer } from "@/platform/views/video";
import { listenTo } from "@/platform/views/video/listenTo";

type VideoState = {
  /** Whether playback was requested but the video is still loading. */
  isBusy: boolean;
  isAd: boolean;
  hasFailed: boolean;
};

/** Returns whether the video is loading, is playing an ad or has failed. */
export function useVideoState(player: VideoPlayer): VideoState {
  const [state, setState] = useState<VideoState>(() => ({
    // An autoplaying video starts before its controls mount, so it initially counts as loading.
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
