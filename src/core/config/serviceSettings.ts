import { serviceValue } from "@/platform/buildConfig";

/** Fixed addresses and names of the services beside the content API; addresses end without "/". */
export const ServiceSettings = {
  chartServiceUrl: serviceValue("chartServiceUrl"),
  chartAccount: serviceValue("chartAccount"),
  /** Holds ":agency" at the place of the search agency's code. */
  searchApiUrl: serviceValue("searchApiUrl"),
  contextualAdsUrl: serviceValue("contextualAdsUrl"),
  adServerUrl: serviceValue("adServerUrl"),
  publisherIdSuffix: serviceValue("publisherIdSuffix"),
  campaignServiceUrl: serviceValue("campaignServiceUrl"),
  campaignClientId: serviceValue("campaignClientId"),
  staticConfigUrl: serviceValue("staticConfigUrl"),
  paywallMessageUrl: serviceValue("paywallMessageUrl"),
  embedUrl: serviceValue("embedUrl"),
  /** The publisher's account on the social network whose posts articles show. */
  embedAccountUrl: serviceValue("embedAccountUrl"),
  tokenAudience: serviceValue("tokenAudience"),
} as const;
