import type { VideoPlayer } from "@/platform/views/video";

/** The minimum milliseconds between two seeks while the reader drags a video's seek bar. */
const SEEK_EVERY = 200;
/**
 * For this many milliseconds after a drag of the seek bar, the video player may still report its
 * old playback position.
 */
const SETTLING = 1000;

/** Seeks a video while the reader drags its seek bar, throttled so that the player keeps up. */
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
    /**
     * While a seek is in progress, callers should ignore the video player's outdated time updates.
     */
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
