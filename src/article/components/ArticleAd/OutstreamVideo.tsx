import type { Article } from "@/content/model/article/Article";
import { adUnitAds } from "@/teasers/model/adUnits";
import { ArticleBanner } from "./ArticleBanner";

type OutstreamVideoProps = { article?: Article; isFocused?: boolean };

/** The full-width video ad between two paragraphs. */
export const OutstreamVideo = ({ article, isFocused = false }: OutstreamVideoProps) => (
  <ArticleBanner
    adUnitId={adUnitAds.outstream}
    sizes={["fluid"]}
    exludeFromPrebid
    article={article}
    isFocused={isFocused}
  />
);
