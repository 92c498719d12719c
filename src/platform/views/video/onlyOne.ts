import { audioPlayer } from "../../system/audio";
import { isLoading, PlaybackState } from "../../system/audio/types";

type Player = { pause(): void };

let current: Player | undefined;

audioPlayer.onStateChange((state) => {
  if (state === PlaybackState.STATE_PLAYING) current?.pause();
});

/** A video that starts calls this to pause the other videos and the podcast. */
export function takeTurn(player: Player): void {
  if (current !== player) current?.pause();
  current = player;
  const podcast = audioPlayer.getState();
  if (podcast === PlaybackState.STATE_PLAYING || isLoading(podcast)) audioPlayer.pause();
}

export function leaveTurn(player: Player): void {
  if (current === player) current = undefined;
}
