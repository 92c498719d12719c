import { lazy } from "react";
import { LazyAd } from "@/teasers/components/LazyAd/LazyAd";
import type { PartnerBoxProps } from "./PartnerBox";

const PartnerBox = lazy(() =>
  import("./PartnerBox").then((module) => ({ default: module.PartnerBox })),
);

/** Up to four sponsored articles in one box, asked for once its place is in sight. */
export const NativeAdGroup = (props: PartnerBoxProps) => (
  <LazyAd>
    <PartnerBox {...props} />
  </LazyAd>
);
