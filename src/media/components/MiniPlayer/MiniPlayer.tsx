import { Suspense } from "react";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { lazyComponent } from "@/design/lazyComponent";
import { useMiniPlayer } from "../../useMiniPlayer";

const MiniPlayerBar = lazyComponent(async () => (await import("./MiniPlayerBar")).MiniPlayerBar);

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
