type KeyActions = Partial<Record<MediaSessionAction, (details: MediaSessionActionDetails) => void>>;

const ACTIONS: readonly MediaSessionAction[] = [
  "play",
  "pause",
  "seekto",
  "seekforward",
  "seekbackward",
];

type Playing = { title?: string; artist?: string; artwork?: string };

/**
 * Gives the browser's media controls to the player that has just started. The returned function
 * clears them again, unless another player has taken them since.
 */
export function takeMediaKeys({ title, artist, artwork }: Playing, actions: KeyActions) {
  const { mediaSession } = navigator;
  if (!mediaSession) return undefined;
  const show = (metadata: MediaMetadata | null, handlers: KeyActions) => {
    mediaSession.metadata = metadata;
    for (const action of ACTIONS) mediaSession.setActionHandler(action, handlers[action] ?? null);
  };
  const metadata = new MediaMetadata({ title, artist, artwork: artwork ? [{ src: artwork }] : [] });
  show(metadata, actions);
  return () => {
    if (mediaSession.metadata === metadata) show(null, {});
  };
}
