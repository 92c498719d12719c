import { lazy } from "react";
import { LazyAd } from "../LazyAd/LazyAd";
import type { SponsoredArticleProps } from "./SponsoredArticle";

const SponsoredArticle = lazy(() =>
  import("./SponsoredArticle").then((module) => ({ default: module.SponsoredArticle })),
);

/** A sponsored article of the ad server, asked for once its place is in sight. */
export const NativeAd = (props: SponsoredArticleProps) => (
  <LazyAd>
    <SponsoredArticle {...props} />
  </LazyAd>
);
