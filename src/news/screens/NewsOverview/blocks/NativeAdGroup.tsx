import { lazyComponent } from "@/design/lazyComponent";
import { LazyAd } from "@/teasers/components/LazyAd/LazyAd";
import type { PartnerBoxProps } from "./PartnerBox";

const PartnerBox = lazyComponent(async () => (await import("./PartnerBox")).PartnerBox);

/** A box with up to four sponsored articles, requested when its slot becomes visible. */
export const NativeAdGroup = (props: PartnerBoxProps) => (
  <LazyAd>
    <PartnerBox {...props} />
  </LazyAd>
);
