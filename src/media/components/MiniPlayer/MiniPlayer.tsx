import { Suspense } from "react";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { lazyPart } from "@/design/lazyPart";
import { useMiniPlayer } from "../../useMiniPlayer";

const MiniPlayerBar = lazyPart(async () => (await import("./MiniPlayerBar")).MiniPlayerBar);

/** Renders the podcast bar at the bottom of the screen, or nothing if there is no episode. */
export function MiniPlayer() {
  const episode = useMiniPlayer();
  return episode ? (
    <ErrorBoundary>
      <Suspense fallback={null}>
        <MiniPlayerBar episode={episode} />
      </Suspense>
    </ErrorBoundary>
  ) : null;
}
