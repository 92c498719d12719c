import { lazy } from "react";
import { LazyAd } from "../LazyAd/LazyAd";
import type { BannerProps } from "./Banner";

const Banner = lazy(() => import("./Banner").then((module) => ({ default: module.Banner })));

/** A banner of the ad server under its title; without an ad there is neither. */
export const AdBanner = (props: BannerProps) => (
  <LazyAd ahead={1} aheadAtRest={5}>
    <Banner {...props} />
  </LazyAd>
);
