import { BuildConfig } from "@/core/config/buildConfig";
import { detectUrnType, UrnType } from "@/core/mapping/urn";
import { getSnowplowPageId, SnowplowPage } from "./pages";
import { SnowplowMediaCategory } from "./vocabulary";

const AccessType = {
  /** Analytics reports this value when the paywall lets the reader see the content. */
  ACCESS: "0",
  /** Analytics reports this value for a page that has no content behind the paywall. */
  NOT_GATED: "1",
  ANONYMOUS_WITHOUT_ACCESS: "7",
  LOGGED_IN_WITHOUT_ACCESS: "8",
} as const;

const AssetKind = { OTHER: "0", ARTICLE: "1", ISSUE: "8" } as const;

type AssetData = {
  assetId: string;
  assetType?: string;
  pageKey?: string;
  pageCategory: string;
  accessType: string;
};

const MARKETS_HOME = "urn:stockmarket:home";
const GROUP = "urn:stockmarketgroup:";

/**
 * Returns the id part of a "urn:kind:id" URN, or the whole string if it has fewer than three parts.
 */
const lastPart = (urn: string) => urn.split(":")[2] ?? urn;

/**
 * Returns a PDF's id, which is the folder name after "files/" in its URN, or else the whole URN.
 */
const pdfId = (urn: string) => /files\/([^/]*)\//.exec(urn)?.[1] ?? urn;

export const isArticleOrBlog = (urn?: string): boolean =>
  [UrnType.ARTICLE, UrnType.BLOG].includes(detectUrnType(urn));

/** Returns the analytics fields for a page that shows neither an article nor a blog. */
export function describeAsset(page: SnowplowPage, urn = "", givenPageId?: string): AssetData {
  const pageKey = getSnowplowPageId(page);
  const accessType = AccessType.NOT_GATED;
  const type = detectUrnType(urn);

  if (page === SnowplowPage.PODCAST) {
    const pageCategory = SnowplowMediaCategory.PODCAST;
    return { assetId: urn, pageKey, pageCategory, accessType: AccessType.ACCESS };
  }
  if (urn === MARKETS_HOME) {
    const assetId = BuildConfig.AGENCY === "vanta" ? "overzicht" : "apercu";
    return { assetId, pageKey, pageCategory: "markets-live-home", accessType };
  }
  if (type === UrnType.STOCK_MARKET_GROUP) {
    const assetId = urn.slice(GROUP.length).split(".").at(-1) ?? "";
    return { assetId, pageKey, pageCategory: "stock-overview", accessType };
  }
  if (type === UrnType.STOCK_MARKET_ISSUE) {
    const assetType = AssetKind.ISSUE;
    return { assetId: lastPart(urn), assetType, pageKey, pageCategory: "stock-detail", accessType };
  }
  if (type === UrnType.PORTFOLIO) {
    const assetType = AssetKind.OTHER;
    return { assetId: lastPart(urn), assetType, pageKey, pageCategory: "mobile", accessType };
  }
  if (page === SnowplowPage.MARKETS_BOARD && urn) {
    return { assetId: urn, pageKey, pageCategory: "stock-overview", accessType };
  }
  if (urn.endsWith("pdf")) {
    return {
      assetId: pdfId(urn),
      assetType: AssetKind.ARTICLE,
      pageKey,
      pageCategory: "article",
      accessType: AccessType.ACCESS,
    };
  }
  return {
    assetId: "0",
    assetType: AssetKind.OTHER,
    pageKey: givenPageId || pageKey,
    pageCategory: "mobile",
    accessType,
  };
}

/**
 * Returns the analytics fields of an article or blog that can be set without reading it from the
 * database.
 */
export function describeArticle(
  page: SnowplowPage,
  urn: string,
  hasAccess: boolean,
  isLoggedIn: boolean,
): AssetData {
  const [, pageCategory, assetId] = urn.split(":");
  const withoutAccess = isLoggedIn
    ? AccessType.LOGGED_IN_WITHOUT_ACCESS
    : AccessType.ANONYMOUS_WITHOUT_ACCESS;
  return {
    assetId,
    assetType: AssetKind.ARTICLE,
    pageKey: getSnowplowPageId(page),
    pageCategory,
    accessType:
      hasAccess || page === SnowplowPage.PAPER_ARTICLE ? AccessType.ACCESS : withoutAccess,
  };
}
