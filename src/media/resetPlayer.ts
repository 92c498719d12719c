import { getPlayback, setPlayback } from "./playback";

/** Stops playback and clears the speed and saved playback positions for the next reader. */
export async function resetPlayer(): Promise<void> {
  if (getPlayback().episode) {
    const { MediaService } = await import("./MediaService");
    MediaService.stop();
  }
  setPlayback({ rate: 1, places: {} });
}
