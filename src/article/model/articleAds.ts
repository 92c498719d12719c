import { adSizeTypes } from "@/content/model/feed/Advertisement";
import { BuildConfig } from "@/core/config/buildConfig";
import { getAdvertisementLabel } from "@/teasers/model/adLabel";

/** What stands above an ad of an article's page. */
export const articleAdLabel = (kind: "sticky" | "static"): string =>
  getAdvertisementLabel(
    "advertisements.articleDetail.",
    `_${BuildConfig.AGENCY}app_article_${kind}_`,
  );

/** The sizes of a place that the editors chose; nothing for a format that the app does not know. */
export const adSizesOf = (format = ""): readonly string[] | undefined =>
  new Map<string, readonly string[]>(Object.entries(adSizeTypes)).get(format);
