type KeyActions = Partial<Record<MediaSessionAction, (details: MediaSessionActionDetails) => void>>;

const ACTIONS: readonly MediaSessionAction[] = [
  "play",
  "pause",
  "seekto",
  "seekforward",
  "seekbackward",
];

type Playing = { title?: string; artist?: string; artwork?: string };

/** Lock screen and headphones act on what has started last. */
export function takeMediaKeys({ title, artist, artwork }: Playing, actions: KeyActions): void {
  const { mediaSession } = navigator;
  if (!mediaSession) return;
  const pictures = artwork ? [{ src: artwork }] : [];
  mediaSession.metadata = new MediaMetadata({ title, artist, artwork: pictures });
  for (const action of ACTIONS) mediaSession.setActionHandler(action, actions[action] ?? null);
}
