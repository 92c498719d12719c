import { adSizeTypes } from "@/content/model/feed/Advertisement";
import { BuildConfig } from "@/core/config/buildConfig";
import { getAdvertisementLabel } from "@/teasers/model/adLabel";

/** Returns the label above an ad on an article's page. */
export const articleAdLabel = (kind: "sticky" | "static"): string =>
  getAdvertisementLabel(
    "advertisements.articleDetail.",
    `_${BuildConfig.AGENCY}app_article_${kind}_`,
  );

/** Returns the ad sizes for a format that the editors chose, or undefined for an unknown format. */
export const adSizesOf = (format = ""): readonly string[] | undefined =>
  new Map<string, readonly string[]>(Object.entries(adSizeTypes)).get(format);
