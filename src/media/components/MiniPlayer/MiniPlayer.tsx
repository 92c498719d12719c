import { lazyPart } from "../../lazyPart";
import { useMiniPlayer } from "../../useMiniPlayer";

const MiniPlayerBar = lazyPart(async () => (await import("./MiniPlayerBar")).MiniPlayerBar);

/** The podcast that plays, below every page. Without one there is nothing. */
export function MiniPlayer() {
  const episode = useMiniPlayer();
  return episode ? <MiniPlayerBar episode={episode} /> : null;
}
