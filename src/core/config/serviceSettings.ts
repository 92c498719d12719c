import { serviceValue } from "@/platform/system/buildConfig";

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
  monitoringUrl: serviceValue("monitoringUrl"),
  /** The host of the brand's acceptance site. */
  acceptanceHost: serviceValue("acceptanceHost"),
  /** Hosts whose numbered pages are articles, between commas. */
  articleHosts: serviceValue("articleHosts"),
  paperTestHost: serviceValue("paperTestHost"),
  /** Begins the name of every page that the phone's assistant may propose. */
  shortcutPrefix: serviceValue("shortcutPrefix"),
} as const;
