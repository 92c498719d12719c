import { useEffect, useState } from "react";
import type { VideoPlayer } from "@/platform/video";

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
    const when = (event: Parameters<VideoPlayer["on"]>[0], change: Partial<VideoState>) =>
      player.on(event, () => setState((known) => ({ ...known, ...change })));
    const ends = [
      when("play", { isBusy: true, hasFailed: false }),
      player.on("waiting", () => setState((known) => ({ ...known, isBusy: !player.paused }))),
      when("playing", { isBusy: false }),
      when("pause", { isBusy: false }),
      when("ended", { isBusy: false }),
      when("error", { isBusy: false, hasFailed: true }),
      when("adbreakbegin", { isAd: true }),
      when("adbreakend", { isAd: false }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [player]);
  return state;
}
