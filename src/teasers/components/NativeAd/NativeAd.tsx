import { lazyComponent } from "@/design/lazyComponent";
import { LazyAd } from "../LazyAd/LazyAd";
import type { SponsoredArticleProps } from "./SponsoredArticle";

const SponsoredArticle = lazyComponent(
  async () => (await import("./SponsoredArticle")).SponsoredArticle,
);

/** A sponsored article from the ad server, requested when its slot becomes visible. */
export const NativeAd = (props: SponsoredArticleProps) => (
  <LazyAd>
    <SponsoredArticle {...props} />
  </LazyAd>
);
