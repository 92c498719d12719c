import { getAgencies, getAgencyGroupUrn, getSearchLanguage } from "./agencies";
import { BuildConfig, ifIos } from "./buildConfig";
import { ServiceSettings } from "./serviceSettings";

export type Endpoint = {
  readonly method: "GET" | "POST" | "PUT" | "PATCH" | "DELETE" | "HEAD";
  /**
   * The endpoint's path relative to BASE_URL, or an absolute URL. ":name" marks a path parameter.
   */
  readonly path: string;
  /** The names of the parameters that are filled into the path. */
  readonly params?: readonly string[];
  /** The names of the parameters that form the request body. */
  readonly postParams?: readonly string[];
};

const { AGENCY, MIRELO_AGENCY, LEGACY_MIRELO_AGENCY } = BuildConfig;
const {
  chartServiceUrl,
  chartAccount,
  searchApiUrl,
  contextualAdsUrl,
  campaignServiceUrl,
  staticConfigUrl,
  paywallMessageUrl,
} = ServiceSettings;

const group = getAgencyGroupUrn();
const agencies = getAgencies();
const channel = `app-${ifIos("ios", "android")}`;

const CUSTOMER = ":domain/api/sdk/customer/:customerApiKey";
const EDITION = `${CUSTOMER}/edition/:editionToken`;

const categoriesRequest = JSON.stringify({
  key: ":key",
  method: "descriptor",
  mode: "async",
  decorator: "json",
  filter: "default",
  type: "URL",
  body: ":url",
  custom1: ":custom1",
  custom2: ":custom2",
});

export const ApiConfig = {
  endpoints: {
    LOGGING: {
      method: "POST",
      path: "logging",
      postParams: ["environment", "application", "type", "severity", "payload"],
    },
    HEALTH_CHECK: { method: "HEAD", path: "app/vanta-lumeo/health" },
    CONFIGURATION: { method: "GET", path: "app/vanta-lumeo/configuration" },
    GET_TRANSLATIONS: {
      method: "GET",
      path: "/app/vanta-lumeo/labels?lang=:language&forceUpdate=false",
      params: ["language"],
    },

    GET_HOME_NEWS_FEED: {
      method: "GET",
      path: `app/vanta-lumeo/feed/homepage/urn:homepage:${AGENCY}_mobile`,
    },
    GET_MOST_RECENT_NEWS: {
      method: "GET",
      path: `content/feed/article?agencygroup=${group}&includeArticleInfo=true&sort=updated,desc&size=150&updatedAfter=:date&redactionalNewsOnly=true&${agencies}`,
      params: ["date"],
    },
    GET_MOST_READ_NEWS: {
      method: "GET",
      path: `content/feed/mostread?agencygroup=${group}&includeArticleInfo=true`,
    },
    GET_PERSONALIZED_NEWS: {
      method: "GET",
      path: `content/feed/personalized-selection?agencygroup=${group}&contextType=home&agencies=${AGENCY},${AGENCY}_digital&feeds=LIST_EDITORS_PICK,PORTFOLIO_AND_WATCHLIST,KEYWORD&size=30&channel=${channel}`,
    },
    GET_RECOMMENDED_NEWS: {
      method: "GET",
      path: `content/feed/personalized?agencygroup=${group}&includeKeyAccountData=:includeKeyAccountData&useRecommandations=true&size=5&listName=editors_pick&contextType=home&cookieId=:cookieId&channel=${channel}`,
      params: ["includeKeyAccountData", "cookieId"],
    },
    GET_CUSTOM_NODE_NEWS_FEED: {
      method: "GET",
      path: `content/feed/article?size=20&agencygroup=${group}&sort=updated,desc&section=:section&node=:node&includeArticleInfo=true`,
      params: ["section", "node"],
    },
    GET_CUSTOM_SECTION_FEED: {
      method: "GET",
      path: `content/feed/article?size=20&agencygroup=${group}&sort=updated,desc&section=:section&includeArticleInfo=true`,
      params: ["section"],
    },
    GET_RELATED_ARTICLES: {
      method: "GET",
      path: `content/feed/article?&agencygroup=${group}&:params&size=:size&urn=:urn`,
      params: ["params", "size", "urn"],
    },
    ARTICLE: { method: "GET", path: "content/article/:urn", params: ["urn"] },
    CHECK_ACCESS: { method: "PUT", path: "paywall/fullbump/:urn", params: ["urn"] },
    BLOG: { method: "GET", path: "content/blog/:urn", params: ["urn"] },
    BLOGPOST: { method: "GET", path: "content/blogpost/:urn", params: ["urn"] },
    GET_VIDEO: { method: "GET", path: "content/video/urn:video::id", params: ["id"] },

    GET_MIRELO_OVERVIEW: {
      method: "GET",
      path: `app/mirelo/feed/homepage/urn:homepage:${MIRELO_AGENCY}`,
    },
    GET_TAXONOMY_FEED: {
      method: "GET",
      path: `app/mirelo/feed/article?agencies=${LEGACY_MIRELO_AGENCY}&section=:section&size=50&includeArticleInfo=true&taxonomyUrns=:taxonomyUrns`,
      params: ["section", "taxonomyUrns"],
    },
    GET_MIRELO_GUIDE: {
      method: "GET",
      path: "app/mirelo/feed/page/urn:page::guideAgency?includeArticleInfo=true",
      params: ["guideAgency"],
    },

    STOCK_MARKET_GROUP: {
      method: "GET",
      path: "content/stockmarketgroup/:urn/issues",
      params: ["urn"],
    },
    ISSUE_DETAIL: { method: "GET", path: "issue/detail/:urn", params: ["urn"] },
    GROUP_ISSUE_VALUES: {
      method: "GET",
      path: "issuevalue?stockmarketgroup=:stockMarketGroupUrn",
      params: ["stockMarketGroupUrn"],
    },
    ISSUE_VALUE: { method: "GET", path: "issuevalue?issues=:issueUrn", params: ["issueUrn"] },
    GET_SECTOR_FUNDS: {
      method: "GET",
      path: "content/fundinformation/sector/:urn",
      params: ["urn"],
    },
    GET_MARKET_NEWS: {
      method: "GET",
      path: `content/feed/marketslive/${group}?includeArticleInfo=true&includeAds=false&sort=createdOn,desc`,
    },
    GET_MARKET_PERSONAL_FEED: {
      method: "GET",
      path: `app/vanta-lumeo/feed/personalFeed?agencygroup=${group}&blogposts=:size`,
      params: ["size"],
    },
    GET_WATCHLIST: { method: "GET", path: "portfolio/watchlist?extended=true&sort=asc" },
    GET_MOST_SEARCHED_WATCHLIST: {
      method: "GET",
      path: "portfolio/watchlist/urn:watchlist:1000001?extended=true&sort=asc",
    },
    ADD_TO_WATCHLIST: {
      method: "POST",
      path: "portfolio/watchlist/selection",
      postParams: ["issueUrn"],
    },
    DELETE_FROM_WATCHLIST: {
      method: "DELETE",
      path: "portfolio/watchlist/selection?issueUrn=:issueUrn",
      params: ["issueUrn"],
    },
    GET_SEARCH_ARTICLES_ISSUES: {
      method: "GET",
      path: `content/search/keyword?agencyGroupUrn=${group}&value=:value&page=:page&size=:size&issueSize=:issueSize`,
      params: ["value", "page", "size", "issueSize"],
    },
    MARKET_CONFIG: {
      method: "GET",
      path: `${staticConfigUrl}/app-config-:version/marketConfig:agency.json?v=1`,
      params: ["version", "agency"],
    },
    STOCK_CHART: {
      method: "GET",
      path: `${chartServiceUrl}/chart/cached?user=${chartAccount}&layout=:layout&startdate=:startDate&enddate=today&format=image/png&width=:width&height=:height&res=:res&issue=:issueId`,
      params: ["layout", "issueId", "startDate", "width", "height", "res"],
    },

    GET_PORTFOLIO_LIST: { method: "GET", path: "portfolio?extended=true" },
    GET_PORTFOLIO: {
      method: "GET",
      path: `app/vanta-lumeo/portfolio/:urn?agencygroup=${group}&updatedAfter=:updateAfter&size=:size&page=:page`,
      params: ["urn", "updateAfter", "size", "page"],
    },
    GET_PORTFOLIO_ISSUE_SEARCH: {
      method: "GET",
      path: `portfolio/issue/search?q=:value&type=:type&agencygroup=${group}&page=:page&size=:size`,
      params: ["value", "page", "size", "type"],
    },
    CREATE_PORTFOLIO: { method: "POST", path: "portfolio" },
    UPDATE_PORTFOLIO: { method: "PATCH", path: "portfolio/:urn", params: ["urn"] },
    DELETE_PORTFOLIO: { method: "DELETE", path: "portfolio/:urn", params: ["urn"] },
    GET_TRANSACTION_LIST: {
      method: "GET",
      path: "portfolio/:portfolioUrn/transaction?page=:page&size=:size",
      params: ["portfolioUrn", "page", "size"],
    },
    GET_TRANSACTION: { method: "GET", path: "portfolio/transaction/:urn", params: ["urn"] },
    GET_TRANSACTION_HISTORY: {
      method: "GET",
      path: "portfolio/:portfolioUrn/transactionhistory?issue=:issueUrn",
      params: ["portfolioUrn", "issueUrn"],
    },
    CREATE_TRANSACTION: {
      method: "POST",
      path: "portfolio/:portfolioUrn/transaction",
      params: ["portfolioUrn"],
    },
    UPDATE_TRANSACTION: {
      method: "PATCH",
      path: "portfolio/transaction/:transactionUrn",
      params: ["transactionUrn"],
    },
    DELETE_TRANSACTION: {
      method: "DELETE",
      path: "portfolio/transaction/:transactionUrn",
      params: ["transactionUrn"],
    },

    GET_CURRENT_USER: { method: "GET", path: "user/current" },
    USER_SUBSCRIPTION: {
      method: "GET",
      path: "user/current/subscription?includeInactiveSubscriptions=false",
    },
    FETCH_BOOKMARKS: {
      method: "GET",
      path: `user/current/bookmark?agencyGroupUrn=${group}&page=:page&size=:size`,
      params: ["page", "size"],
    },
    ADD_BOOKMARK: { method: "POST", path: "user/current/bookmark" },
    REMOVE_BOOKMARK: { method: "DELETE", path: "user/current/bookmark" },
    GET_RECENTLY_READ_ARTICLES: {
      method: "GET",
      path: "/recommendations/profiles/:userId/articlesread",
      params: ["userId"],
    },

    podcasts: {
      GET_MORNING_PODCAST: { method: "GET", path: `content/audio/${group}/MORNING/clip` },
      GET_RECENT_PODCASTS: {
        method: "GET",
        path: `content/audio/${group}/clips?includeSponsoredAudioSlots=true&size=:size`,
        params: ["size"],
      },
      GET_PLAYLISTS: {
        method: "GET",
        path: "content/audio/:agencyGroupUrn/playlists",
        params: ["agencyGroupUrn"],
      },
      GET_PLAYLISTS_CLIPS: {
        method: "GET",
        path: "content/audio/playlist/:playlistUrn/clips?size=:size",
        params: ["playlistUrn", "size"],
      },
    },

    GET_MOST_SEARCHED_WORDS: {
      method: "GET",
      path: `${searchApiUrl}/services/search/topterms?lang=:language`,
      params: ["agency", "language"],
    },
    GET_SEARCH_ARTICLES: {
      method: "GET",
      path: `${searchApiUrl}/services/search/article?q=:value&page=:page&pageSize=:size&lang=:language`,
      params: ["agency", "value", "page", "size", "language"],
    },
    GET_MIRELO_SEARCH_ARTICLES: {
      method: "GET",
      path: `${searchApiUrl}/services/search/article?q=:value&page=:page&pageSize=:size&lang=:language&agency=mirelo${getSearchLanguage()}`,
      params: ["agency", "value", "page", "size", "language"],
    },
    GET_PAYWALL_DENIED_VARIANT: {
      method: "GET",
      path: `${paywallMessageUrl}/bin/services/zelko-segments.json?agency=${AGENCY}`,
    },
    GET_PAYWALL_DENIED: {
      method: "GET",
      path: `${paywallMessageUrl}/bin/services/zelko.json?agency=${AGENCY}&variationName=:variationName`,
      params: ["variationName"],
    },
    ADMANTX: {
      method: "GET",
      path: `${contextualAdsUrl}/admantx/service?request=${encodeURI(categoriesRequest)}`,
      params: ["key", "url", "custom1", "custom2"],
    },
    GET_ANONYMOUS_REQUESTS: {
      method: "GET",
      path: `${campaignServiceUrl}/Prod/campaignbyuuid?uuid=:uuid`,
      params: ["uuid"],
    },
    TWIPE_EDITION_TOKEN: {
      method: "GET",
      path: `${CUSTOMER}/regionaleditiontoken`,
      params: ["domain", "customerApiKey"],
    },
    TWIPE_CONTENT_PACKAGE_DATE: {
      method: "GET",
      path: `${EDITION}/contentpackage/:editionDate`,
      params: ["domain", "customerApiKey", "editionToken", "editionDate"],
    },
    TWIPE_CONTENT_PACKAGE: {
      method: "GET",
      path: `${EDITION}/contentpackage`,
      params: ["domain", "customerApiKey", "editionToken"],
    },
    TWIPE_PUBLICATION: {
      method: "GET",
      path: `${CUSTOMER}/contentpackage/:contentPackageId/publication`,
      params: ["domain", "customerApiKey", "contentPackageId"],
    },
    TWIPE_SUPPLEMENT: {
      method: "GET",
      path: `${EDITION}/kiosquepublications`,
      params: ["domain", "customerApiKey", "editionToken"],
    },
  },
} as const satisfies {
  endpoints: Record<string, Endpoint | Record<string, Endpoint>>;
};
