import type { Article, Node } from "@/content/model/article/Article";
import { isBetaStaging } from "@/core/config/buildConfig";
import { ServiceSettings } from "@/core/config/serviceSettings";
import { extractIdFromUrn } from "@/core/mapping/urn";
import type { UserDetail } from "@/core/model/user";
import type { AdTargeting } from "@/platform/vendors/ads/types";
import type { ConsentStatus } from "@/platform/vendors/consent";

/** The ad targeting values that describe the page on which an ad appears. */
export type TargetingOptions = {
  articleType?: string;
  assetId?: string;
  dossier?: string;
  node?: string;
  section?: string;
  subNode?: string;
};

const clean = (text = "") => text.replaceAll("&", "-").replace(/\s/g, "");

const joinUnique = (nodes: readonly Node[] | undefined, name: "node" | "section" | "subNode") =>
  nodes && [...new Set(nodes.map((node) => clean(node[name])))].join(",");

export function getTargetingOptions(article?: Article): TargetingOptions {
  if (!article) return {};
  const { articleType, urn, nodes } = article;
  return {
    articleType,
    assetId: String(extractIdFromUrn(urn)),
    dossier: clean(nodes?.[0]?.nodeUrl?.replace("-", "_")),
    node: joinUnique(nodes, "node"),
    section: joinUnique(nodes, "section"),
    subNode: joinUnique(nodes, "subNode"),
  };
}

/** The ad targeting values that describe the reader. */
export type ReaderTargeting = {
  CRV_Segments: string;
  CRV_UserType: string;
  /** The consent status is undefined until it has been loaded. */
  Consent?: ConsentStatus;
  Acceptance: string;
  SnowplowID: string;
  userID: string;
  /** The publisher-provided ID (PPID) identifies the reader to the ad server. */
  PPID: string;
};

type Reader = {
  isLoggedIn: boolean;
  isSubscribed: boolean;
  details: UserDetail;
  anonymousCampaignIds?: readonly string[];
  deviceId: string;
  consent?: ConsentStatus;
};

const GOOGLE = "google";

function getSegments({ isLoggedIn, details, anonymousCampaignIds = [] }: Reader): string {
  if (!isLoggedIn) return anonymousCampaignIds.join(",");
  return details.profilingAllowed ? String(details.campaignId ?? "") : "";
}

function getUserType({ isLoggedIn, isSubscribed }: Reader): string {
  if (!isLoggedIn) return "guest";
  return isSubscribed ? "subscriber" : "visitor";
}

export const getAcceptance = (): string => String(isBetaStaging());

/**
 * If the reader has not consented to Google's services, the ad request carries no audience segments
 * and no IDs other than the publisher-provided ID.
 */
export function describeReader(reader: Reader): ReaderTargeting {
  const { details, deviceId, consent } = reader;
  const userID = details.urn.split(":").at(-1) ?? "";
  const isAllowed = Boolean(consent?.vendors[GOOGLE]?.enabled);
  const ifAllowed = (text: string) => (isAllowed ? text : "");
  return {
    CRV_Segments: ifAllowed(getSegments(reader)),
    CRV_UserType: ifAllowed(getUserType(reader)),
    Consent: consent,
    Acceptance: getAcceptance(),
    SnowplowID: ifAllowed(deviceId),
    userID: ifAllowed(userID),
    PPID: userID ? userID + ServiceSettings.publisherIdSuffix : deviceId,
  };
}

type Content = { options?: TargetingOptions; categories?: string | null };

/**
 * Builds the targeting values of an ad request. Without `content`, which describes the page, the
 * values describe only the reader.
 */
export function buildAdTargeting(reader: ReaderTargeting, content?: Content): AdTargeting {
  const { options = {}, categories } = content ?? {};
  const page = content && {
    Section: options.section ?? "",
    Node: options.node ?? "",
    SubNode: options.subNode ?? "",
    Dossier: options.dossier ?? "",
    AssetID: options.assetId ?? "",
    ArticleType: options.articleType ?? "",
    Admantx_CS: categories ?? "",
  };
  return {
    publisherProvidedId: reader.PPID,
    customTargeting: {
      ...page,
      CRV_Segments: reader.CRV_Segments,
      CRV_UserType: reader.CRV_UserType,
      Consent: reader.Consent?.consent_string ?? "",
      Acceptance: reader.Acceptance,
      SnowplowID: reader.SnowplowID,
      AccountID: reader.userID,
    },
  };
}
