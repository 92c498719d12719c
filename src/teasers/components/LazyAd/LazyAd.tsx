import { Suspense } from "react";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { LazyPlace } from "@/platform/views/lazyPlace";
import type { LazyPlaceProps } from "@/platform/views/lazyPlace/types";

type LazyAdProps = Pick<LazyPlaceProps, "ahead" | "aheadAtRest" | "children">;

/** Loads an ad's code when the reader scrolls near it. If loading fails, no ad is rendered. */
export const LazyAd = ({ ahead, aheadAtRest, children }: LazyAdProps) => (
  <LazyPlace ahead={ahead} aheadAtRest={aheadAtRest}>
    <ErrorBoundary>
      <Suspense fallback={null}>{children}</Suspense>
    </ErrorBoundary>
  </LazyPlace>
);
