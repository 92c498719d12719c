import { Suspense } from "react";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { LazyPlace } from "@/platform/views/lazyPlace";
import type { LazyPlaceProps } from "@/platform/views/lazyPlace/types";

type LazyAdProps = Pick<LazyPlaceProps, "ahead" | "aheadAtRest" | "children">;

/** Holds an ad whose code comes when the reader reaches it; without it there is no ad. */
export const LazyAd = ({ ahead, aheadAtRest, children }: LazyAdProps) => (
  <LazyPlace ahead={ahead} aheadAtRest={aheadAtRest}>
    <ErrorBoundary>
      <Suspense fallback={null}>{children}</Suspense>
    </ErrorBoundary>
  </LazyPlace>
);
