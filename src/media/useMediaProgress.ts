import { useEffect } from "react";
import { audioPlayer } from "@/platform/system/audio";
import { PlaybackState } from "@/platform/system/audio/types";
import {
  getPlayback,
  onPlayback,
  selectDuration,
  selectPosition,
  setPlayback,
  usePlayback,
} from "./playback";

/** The interval in milliseconds at which the playback position is read. */
const PACE = 1000;

let readers = 0;
let timer: ReturnType<typeof setInterval> | undefined;

const read = () =>
  setPlayback({
    position: audioPlayer.getPosition(),
    // The duration from the episode's metadata is used until the audio file has loaded.
    duration: audioPlayer.getDuration() || getPlayback().duration,
  });

/**
 * Polls the podcast's playback position with one shared timer, and only while an episode is loaded.
 */
function keepTime(): void {
  const { state } = getPlayback();
  const isRunning =
    readers > 0 && state !== PlaybackState.STATE_NONE && state !== PlaybackState.STATE_ERROR;
  if (isRunning) timer ??= setInterval(read, PACE);
  else {
    clearInterval(timer);
    timer = undefined;
  }
}
onPlayback(keepTime);

function follow(): () => void {
  readers += 1;
  keepTime();
  return () => {
    readers -= 1;
    keepTime();
  };
}

/** Returns the episode's playback position and duration, updated every second. */
export function useMediaProgress(): { position: number; duration: number } {
  useEffect(follow, []);
  const position = usePlayback(selectPosition);
  const duration = usePlayback(selectDuration);
  return { position, duration };
}
