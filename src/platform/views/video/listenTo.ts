import type { VideoEvent, VideoPlayer } from "./types";

type Listeners = Partial<Record<VideoEvent, () => void>>;

/** Listens to several events of a video, until the answer is called. */
export function listenTo(player: Pick<VideoPlayer, "on">, listeners: Listeners): () => void {
  const ends = Object.entries(listeners).map(([event, listener]) =>
    player.on(event as VideoEvent, listener),
  );
  return () => {
    for (const end of ends) end();
  };
}
