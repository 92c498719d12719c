import { getPlayback, setPlayback } from "./playback";

/** Ends what a reader listens to, and leaves nothing of it for the next. */
export async function resetPlayer(): Promise<void> {
  if (getPlayback().episode) {
    const { MediaService } = await import("./MediaService");
    MediaService.stop();
  }
  setPlayback({ rate: 1, places: {} });
}
