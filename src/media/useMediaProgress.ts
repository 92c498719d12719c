import { useEffect } from "react";
import { audioPlayer } from "@/platform/system/audio";
import { getPlayback, onPlayback, setPlayback, usePlayback } from "./playback";

/** Milliseconds between two readings. */
const PACE = 1000;

let readers = 0;
let timer: ReturnType<typeof setInterval> | undefined;

const read = () =>
  setPlayback({
    position: audioPlayer.getPosition(),
    // Until the file tells, the episode's own record does.
    duration: audioPlayer.getDuration() || getPlayback().duration,
  });

/** One timer for all who show the time, and none while there is nothing to tell. */
function keepTime(): void {
  const { state } = getPlayback();
  const isRunning = readers > 0 && state !== "none" && state !== "error";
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

/** How far the episode is, second by second. */
export function useMediaProgress(): { position: number; duration: number } {
  useEffect(follow, []);
  const position = usePlayback((playback) => playback.position);
  const duration = usePlayback((playback) => playback.duration);
  return { position, duration };
}
