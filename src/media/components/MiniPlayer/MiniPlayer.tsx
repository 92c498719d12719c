import { Suspense } from "react";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { lazyPart } from "@/design/lazyPart";
import { useMiniPlayer } from "../../useMiniPlayer";

const MiniPlayerBar = lazyPart(async () => (await import("./MiniPlayerBar")).MiniPlayerBar);

/** The podcast that plays, below every page. Without one there is nothing. */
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
