/*
 * Maps the recent articles that come embedded in a security. The list's agency group is mapped
 * first, because its URN decides whether the articles are read at all. Each article combines the
 * shared content and time stamp helpers with a main image built here.
 */
import { getAgencyGroupUrn } from "@/core/config/agencies";
import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import { copyDeepProperty } from "@/core/mapping/properties";
import { toText } from "@/core/mapping/toText";
import type { Article } from "../article/Article";
import { getContent, getTimeStamps } from "../article/getContent";
import { trimImageUrl } from "../media/images";
import { MarketApiKeys } from "./MarketApiKeys";
import type { RecentArticleList } from "./StockMarketIssue";

const { RecentArticleList: listKeys, RecentArticle: keys } = MarketApiKeys;

const AgencyGroupMapper = new Mapper<{ urn?: string }>("AgencyGroupMapper", (json) => ({
  urn: json[MarketApiKeys.AgencyGroup.urn],
}));

const RecentArticleMapper = new Mapper<Article>("RecentArticleMapper", (json) => {
  const { urn } = copyTexts(json, [keys.urn]);
  // Without an image the URL becomes an empty string, as `trimImageUrl` needs a string.
  const image = toText(copyDeepProperty(json, [keys.imageResolution, keys.url])) ?? "";
  // `mainImage` and `section` follow the spreads, so they replace fields of the same name.
  return {
    urn,
    ...getContent(json, false),
    ...getTimeStamps(json),
    mainImage: { url: trimImageUrl(image), urn: `mainImage_${urn}` },
    section: "",
  };
});

/** Maps a list of recent articles, and drops those of publications other than the app's own. */
export const RecentArticleListMapper = new Mapper<RecentArticleList>(
  "RecentArticleListMapper",
  (json, view) => {
    const agencyGroup = AgencyGroupMapper.map(json[listKeys.agencyGroup]);
    const ownUrn = getAgencyGroupUrn();
    // The check for a missing own URN matters: two undefined URNs would be equal, and a list
    // without a group would pass.
    if (!ownUrn || agencyGroup?.urn !== ownUrn) return undefined;
    return { agencyGroup, articles: RecentArticleMapper.mapArray(view[listKeys.articles]) };
  },
);
