/** The places from which an article can be opened. Analytics reports a different page for each. */
export enum SnowplowArticleSource {
  NEWS = 0,
  MARKETS = 1,
  PAPER = 2,
  PROFILE = 3,
  SEARCH = 4,
  PERSONALIZED_NEWS = 5,
  RECOMMENDED_NEWS = 6,
  EDITORS_CHOICE_NEWS = 7,
  ARCHIVE = 8,
  MOST_RECENT = 9,
  ARTICLE_BLOCK = 10,
  MOST_READ = 11,
  DEEPLINK = 12,
  LINK = 13,
  NODE = 14,
  OPINION = 15,
  POLITICS_ECONOMICS = 16,
  ENTREPRENEURSHIP = 17,
  INNOVATION = 18,
  TECH = 19,
  HR = 20,
  CULTURE = 21,
  NEWS_OPINION_FEED_ARTICLE = 22,
  MIRELO = 23,
  MIRELO_CATEGORY = 24,
  MIRELO_SEARCH = 25,
  MIRELO_GUIDE_SEARCH = 26,
  MIRELO_GUIDE_ARTICLE_BLOCK = 27,
  PORTFOLIO = 28,
}

/**
 * The analytics values for how the reader reached a page. The placeholder "$category" is replaced
 * with a category's name.
 */
export const SnowplowTransitionTypes = {
  HOMEPAGE_FEED_CLICK: "click.homepagefeed",
  HOMEPAGE_FEED_READ_MORE_CLICK: "click.homepagefeedReadMore",
  HOMEPAGE_MOST_RECENT_CLICK: "click.homepageMostRecent",
  HOMEPAGE_FEED_ARTICLE_BLOCK_CLICK: "click.homepagefeedArticleBlock",
  HOMEPAGE_FEED_OPINION_CLICK: "click.homepagefeedOpinion",
  MOST_RECENT_CLICK: "click.mostrecent",
  MOST_READ_CLICK: "click.mostread",
  MY_NEWSFEED_CLICK: "click.mynewsfeed",
  SAVED_ARTICLE_CLICK: "click.savedarticle",
  NODE_CLICK: "click.nodefeed",
  OPINION_CLICK: "click.opinionFeed",
  POLITICS_ECONOMICS_CLICK: "click.politicsEconomicsFeed",
  ENTREPRENEURSHIP_CLICK: "click.entrepreneurshipFeed",
  HR_CLICK: "click.hrFeed",
  INNOVATION_CLICK: "click.innovationFeed",
  TECH_CLICK: "click.techFeed",
  CULTURE_CLICK: "click.cultureFeed",
  INLINE_STORY_CLICK: "click.inlinestory",
  INLINE_LINK_CLICK: "click.inlinelink",
  READ_MORE_CLICK: "click.readmore",
  RELATED_ARTICLE_CLICK: "click.relatedarticle",
  INSTRUMENT_PAGE_CLICK: "click.instrumentpage",
  MARKET_OVERVIEW_CLICK: "click.marketoverview",
  MARKET_BOARD_CLICK: "click.marketboard",
  MARKET_FEED_CLICK: "click.marketfeed",
  INDEXDETAIL_FEED_CLICK: "click.indexdetailfeed",
  STOCKDETAIL_FEED_CLICK: "click.stockdetailfeed",
  INDEX_MEMBER_LIST_CLICK: "click.indexmemberlist",
  MY_LIST_CLICK: "click.mylist",
  PORTFOLIO_ARTICLE_CLICK: "click.portfolio.article",
  DEEPLINK: "deeplink",
  SIRI_CLICK: "click.siri",
  DRAWER_TWIPE_NEWSPAPER_CLICK: "click.drawerTwipeNewspaper",
  MIRELO_FEED_CLICK: "click.mireloFeed",
  MIRELO_FEED_ARTICLE_BLOCK_CLICK: "click.mireloFeedArticleBlock",
  MIRELO_FEED_SUBFEED_CLICK: "click.mireloFeedSubfeed",
  MIRELO_CATEGORY_FEED: "click.mirelo$categoryFeed",
  MIRELO_GUIDE_CATEGORY_FEED_CLICK: "click.mireloGuide$categoryFeed",
  MIRELO_SEARCH_CLICK: "click.mireloSearch",
  MIRELO_GUIDE_SEARCH_CLICK: "click.mireloGuideSearch",
  MIRELO_GUIDE_ARTICLE_BLOCK_CLICK: "click.mireloGuideArticleBlock",
  MIRELO_GUIDE_SUBFEED_CLICK: "click.mireloGuideSubfeed",
  PRICEBORD_CLICK: "click.pricebord",
  WALLET_CLICK: "click.wallet",
  PUSHNOTIFICATION_CLICK: "click.pushnotification",
} as const;

/** The values of the "action" field in Snowplow's structured events and in carousel events. */
export const SnowplowActions = {
  ADD: "add",
  CLICK: "click",
  DISABLE: "disable",
  EMPTY_STATE: "empty_state",
  ENABLE: "enable",
  REMOVE: "remove",
  SWIPE: "swipe",
  VIEW: "view",
  IN_VIEW: "in-view",
  OPEN: "open",
  DOWNLOAD: "download",
} as const;

/** The values of the "category" field in Snowplow's structured events. */
export const SnowplowCategories = {
  ABOUT: "about",
  ACCOUNTSETTINGS: "accountsettings",
  ARTICLE: "article",
  ARTICLEVIEW: "article_view",
  HELP: "help",
  MARKETS: "markets",
  MY_PROFILE: "myprofile",
  NEWS: "news",
  NOTIFICATIONS: "notifications",
  SETTINGS: "settings",
  MARKET_LIVE: "markets_live_news",
  KEY_ACCOUNT: "key_account",
  ONBOARDING: "onboarding",
  WATCHLIST: "followList",
  WIDGET: "widget",
  NEWSPAPER_DOWNLOAD: "newspaper_download",
} as const;

/** The values of the "label" field in Snowplow's structured events. */
export const SnowplowLabels = {
  ARCHIVE: "archive",
  MENU: "menu",
  NEWS: "news",
  NOTIFICATION_BREAKING: "breaking_news",
  NOTIFICATION_WALLET: "myportfolio",
  NOTIFICATION_WATCHLIST: "myfollowlist",
  PORTFOLIO_LIST: "portfolio_list",
  READ_STATE: "read_state_article",
  RECENT: "recent",
  SELECTION: "selection",
  SCREEN_MODE_DARK: "screen_mode_dark",
  SCREEN_MODE_LIGHT: "screen_mode_light",
  SCREEN_MODE_SYSTEM: "screen_mode_system",
  SET_SORT_ALPHABETICALLY: "sort_alphabetically",
  SET_SORT_PERFORMANCE: "sort_performance",
  CLOSE: "close",
  REGISTER: "register",
  LOGIN: "login",
  COMPLETE: "complete",
  ISSUEID: "issueID",
  DAILY_PODCAST: "dailypodcast",
  RECENT_NEWS: "recentnews",
} as const;

/** The lifecycle events of audio and video playback. */
export const SnowplowMediaAction = {
  LOADED: "loaded",
  INITIALISED: "initialised",
  STARTED: "started",
  STICKY_STARTED: "sticky-started",
  ENGAGED: "engaged",
  FULLSCREEN: "fullscreen",
  COMPLETED: "completed",
  STICKY_CLOSED: "sticky-closed",
} as const;

/** The page categories that Snowplow analytics reports for videos and podcasts. */
export const SnowplowMediaCategory = {
  VIDEO: "Video",
  PODCAST: "Podcast",
} as const;

/** The values of the "action" field in Snowplow's video-interaction event. */
export const SnowplowPodcastAction = {
  INIT: "init",
  PLAY: "play",
  PAUSE: "pause",
  SEEKED: "seeked",
  ENDED: "ended",
  DESTROY: "destroy",
} as const;

/** The analytics values for the reader's answer when the app asks whether they like it. */
export const SnowplowSatisfiedQuestion = {
  YES: "yes",
  NO: "no",
  LATER: "later",
  CLOSEWINDOW: "closeWindow",
} as const;

/** The analytics values for the reader's answer when asked to review the app in the app store. */
export const SnowplowSatisfiedAndReviewQuestion = {
  REVIEWAPPSTORE: "reviewAppStore",
  REVIEWAPPSTORELATER: "reviewAppStoreLater",
  NOREVIEWAPPSTORE: "noReviewAppStore",
  CLOSEWINDOW: "closeWindow",
} as const;

/** The analytics values for the reader's answer when asked how the app could be improved. */
export const SnowplowNotSatisfiedAndFurtherImprovementQuestion = {
  WANTTOHELP: "wantToHelp",
  PREFERNOT: "preferNot",
  CLOSEWINDOW: "closeWindow",
} as const;

/** The analytics names of the places in the app that show recommendations, teasers or videos. */
export const SnowplowLocations = {
  HOME: "home",
  CATEGORY_MARKETS: "category_markets",
  INVESTOR: "investor",
  MY_PROFILE: "my-profile",
} as const;

/** The analytics names of the lists in which an article can be recommended. */
export const SnowplowRecommendationListname = {
  EDITORS_PICK: "editors_pick",
  RECOMMENDER_FILTERED_NODES: "recommender_filtered_nodes",
} as const;

/** The analytics names of the kinds of teaser carousel. */
export const SnowplowTeaserTypes = {
  INVESTOR_TEASER: "investor-teaser",
} as const;

/** The kinds of content whose views are reported to Firebase. */
export const FirebaseItemType = {
  ARTICLE: "Article",
  BLOG: "Blog",
  ISSUE: "Issue",
  PORTFOLIO: "Portfolio",
  PDF: "Pdf",
} as const;
