import type { VideoEvent, VideoPlayer } from "./types";

type Listeners = Partial<Record<VideoEvent, () => void>>;

/** Listens to several video events and returns a function that removes the listeners. */
export function listenTo(player: Pick<VideoPlayer, "on">, listeners: Listeners): () => void {
  const ends = Object.entries(listeners).map(([event, listener]) =>
    player.on(event as VideoEvent, listener),
  );
  return () => {
    for (const end of ends) end();
  };
}
