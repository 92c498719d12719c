import { lazy } from "react";
import { LazyAd } from "../LazyAd/LazyAd";
import type { SponsoredArticleProps } from "./SponsoredArticle";

const SponsoredArticle = lazy(() =>
  import("./SponsoredArticle").then((module) => ({ default: module.SponsoredArticle })),
);

/** A sponsored article from the ad server, requested when its slot becomes visible. */
export const NativeAd = (props: SponsoredArticleProps) => (
  <LazyAd>
    <SponsoredArticle {...props} />
  </LazyAd>
);
