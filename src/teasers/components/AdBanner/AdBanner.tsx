import { lazyComponent } from "@/design/lazyComponent";
import { LazyAd } from "../LazyAd/LazyAd";
import type { BannerProps } from "./Banner";

const Banner = lazyComponent(async () => (await import("./Banner")).Banner);

/** A banner ad with a label above it. The label is hidden until an ad has loaded. */
export const AdBanner = (props: BannerProps) => (
  <LazyAd ahead={1} aheadAtRest={5}>
    <Banner {...props} />
  </LazyAd>
);
