import { getPlayback, setPlayback } from "./playback";

/** Ends what a reader listens to, and leaves nothing of it for the next. */
export async function resetPlayer(): Promise<void> {
  setPlayback({ rate: 1 });
  if (!getPlayback().episode) return;
  const { MediaService } = await import("./MediaService");
  MediaService.stop();
}
