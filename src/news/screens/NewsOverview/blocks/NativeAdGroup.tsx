import { lazy } from "react";
import { LazyAd } from "@/teasers/components/LazyAd/LazyAd";
import type { PartnerBoxProps } from "./PartnerBox";

const PartnerBox = lazy(() =>
  import("./PartnerBox").then((module) => ({ default: module.PartnerBox })),
);

/** A box with up to four sponsored articles, requested when its slot becomes visible. */
export const NativeAdGroup = (props: PartnerBoxProps) => (
  <LazyAd>
    <PartnerBox {...props} />
  </LazyAd>
);
