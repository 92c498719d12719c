import type { VideoPlayer } from "@/platform/views/video";

/** Milliseconds between two seeks while the reader drags. */
const SEEK_EVERY = 200;
/** The milliseconds after a drag during which the player may still report outdated times. */
const SETTLING = 1000;

/** Seeks a video player while the reader drags, throttled so that the player keeps up. */
export function createScrubber(player: VideoPlayer) {
  let isSeeking = false;
  let wasPlaying = false;
  let pace: ReturnType<typeof setTimeout> | undefined;
  let settling: ReturnType<typeof setTimeout> | undefined;

  const seek = (time: number) => {
    player.seekTo(time);
    clearTimeout(pace);
    pace = setTimeout(() => {
      pace = undefined;
    }, SEEK_EVERY);
  };

  return {
    /** While this returns true, the times that the player reports should be ignored. */
    isSeeking: () => isSeeking,
    start(time: number): void {
      isSeeking = true;
      clearTimeout(settling);
      if (player.paused) return;
      wasPlaying = true;
      player.pause();
      seek(time);
    },
    move(time: number): void {
      if (isSeeking && !pace) seek(time);
    },
    complete(time: number): void {
      seek(time);
      if (wasPlaying && player.currentTime !== player.duration) {
        player.play();
        wasPlaying = false;
      }
      settling = setTimeout(() => {
        isSeeking = false;
      }, SETTLING);
    },
    stop(): void {
      clearTimeout(pace);
      clearTimeout(settling);
    },
  };
}
