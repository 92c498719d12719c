/** Ends what a reader listens to, and leaves nothing of it for the next. */
export async function resetPlayer(): Promise<void> {
  const { MediaService } = await import("./MediaService");
  MediaService.reset();
}
