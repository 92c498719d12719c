import { type ReactNode, Suspense } from "react";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { LazyPlace } from "@/platform/lazyPlace";

type LazyAdProps = { ahead?: number; children: ReactNode };

/** Holds an ad whose code comes when the reader reaches it; without it there is no ad. */
export const LazyAd = ({ ahead, children }: LazyAdProps) => (
  <LazyPlace ahead={ahead}>
    <ErrorBoundary>
      <Suspense fallback={null}>{children}</Suspense>
    </ErrorBoundary>
  </LazyPlace>
);
