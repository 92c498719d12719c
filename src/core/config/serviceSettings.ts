import { serviceValue } from "@/platform/system/buildConfig";

/** The fixed URLs and names of services other than the content API. URLs have no trailing "/". */
export const ServiceSettings = {
  chartServiceUrl: serviceValue("chartServiceUrl"),
  chartAccount: serviceValue("chartAccount"),
  /**
   * The search API's URL contains the placeholder ":agency", which stands for the brand's code in
   * the search service.
   */
  searchApiUrl: serviceValue("searchApiUrl"),
  contextualAdsUrl: serviceValue("contextualAdsUrl"),
  adServerUrl: serviceValue("adServerUrl"),
  publisherIdSuffix: serviceValue("publisherIdSuffix"),
  campaignServiceUrl: serviceValue("campaignServiceUrl"),
  campaignClientId: serviceValue("campaignClientId"),
  staticConfigUrl: serviceValue("staticConfigUrl"),
  paywallMessageUrl: serviceValue("paywallMessageUrl"),
  embedUrl: serviceValue("embedUrl"),
  /** The URL of the publisher's account on the social network whose posts articles embed. */
  embedAccountUrl: serviceValue("embedAccountUrl"),
  tokenAudience: serviceValue("tokenAudience"),
  monitoringUrl: serviceValue("monitoringUrl"),
  /** The host name of the brand's website in the acceptance (staging) environment. */
  acceptanceHost: serviceValue("acceptanceHost"),
  /** The comma-separated hosts on which a URL with a numeric id is treated as an article link. */
  articleHosts: serviceValue("articleHosts"),
  paperTestHost: serviceValue("paperTestHost"),
  /**
   * The tokens with which automated UI tests log in, as the JSON text of a record with a list for
   * each platform. It is empty in every other build.
   */
  uiTestTokens: serviceValue("uiTestTokens"),
  /** The prefix of the ids under which pages are offered to the phone's assistant as shortcuts. */
  shortcutPrefix: serviceValue("shortcutPrefix"),
} as const;
