/*
 * Turns one table of page descriptions into the lookups that analytics needs. A row's position in
 * the table is the page's number, and the two-way map and the lists of names, ids and screen
 * classes are all derived from that order, so one number selects the same page in each of them.
 * Callers take a number from the map and pass it to the lookup functions, which fetch the text and
 * fill in placeholders such as "$category". Inserting, removing or moving a row renumbers the rows
 * after it, so a number must not be stored or hard-coded across such a change. A separate scroll
 * check tells when a reader is halfway down a page.
 */
import type { NativeScrollEvent } from "react-native";

/** The key, name, id and optional Firebase screen class of every page that analytics reports. */
const PAGES = [
  ["ARCHIVE_ARTICLE", "My profile -> Archive -> Article", "myprofile.archive.article"],
  ["DEEPLINK_ARTICLE", "Deeplink Article", "deeplink.article"],
  [
    "EDITORS_CHOICE_NEWS_ARTICLE",
    "Editor's Choice News -> Article",
    "news.editors_choice.article",
    "ArticleComponent",
  ],
  ["FINANCIAL_TOOLS", "Finalcial Tools", "financialtools"],
  ["INDEX", "Index", "index"],
  ["INDEX_STOCKS", "index -> stocks", "index.stocks"],
  ["INDEX_NEWS", "index -> news", "index.news"],
  ["INDEX_GRAPH", "index -> graphs", "index.graphs"],
  ["INDEX_TABLET_DETAIL", "index -> tabletdetail", "index.tabletdetail"],
  ["MARKETS", "Markets", "markets", "MarketScreen"],
  ["MARKETS_ARTICLE", "Markets -> Article", "markets.article", "ArticleComponent"],
  ["MARKETS_BOARD", "Markets -> Data", "markets.data"],
  ["MARKETS_GROUP", "Markets -> Group", "markets.group", "StockDetail"],
  ["MARKETS_NEWS", "Markets -> News", "markets.news"],
  ["MARKETS_STOCK", "Markets -> Stock", "markets.stock", "StockDetail"],
  ["MENU", "Menu", "menu", "MenuScreen"],
  ["MENU_ABOUT", "Menu -> About", "menu.about", "MenuAboutScreen"],
  ["MENU_HELP", "Menu -> Help", "menu.help", "MenuHelpScreen"],
  ["MENU_NOTIFICATIONS", "Menu -> Notifications", "menu.notifications", "MenuNotificationScreen"],
  ["MENU_SETTINGS", "Menu -> Settings", "menu.settings", "MenuSettingsScreen"],
  ["MOST_READ", "Most read", "mostread"],
  ["MOST_READ_ARTICLE", "Most Read -> Article", "mostread.article"],
  ["MOST_RECENT", "Most Recent", "mostrecent"],
  ["MOST_RECENT_ARTICLE", "Most Recent -> Article", "mostrecent.article"],
  ["SOLVO", "Solvo", "solvo"],
  ["NEWS", "News", "news", "NewsScreen"],
  ["NEWSBUTTON", "NewsButton", "news.button"],
  ["NEWS_ARTICLE", "News -> Article", "news.article", "ArticleComponent"],
  [
    "NEWS_ARTICLE_IMAGES",
    "News -> Article -> Images",
    "news.article.images",
    "ArticleImagesScreen",
  ],
  ["NEWS_NODE_FEED", "News node feed", "news.nodefeed", "NewsNodefeedScreen"],
  ["NEWS_NODE_FEED_ARTICLE", "News node feed -> Article", "news.nodefeed.article"],
  ["NEWS_OPINION_FEED", "News opinion feed", "news.opinion.feed", "NewsOpinionScreen"],
  ["NEWS_OPINION_FEED_ARTICLE", "News Opinion Feed -> Article", "news.opinion.feed.article"],
  [
    "NEWS_POLITICS_ECONOMICS_FEED",
    "News politics economics feed",
    "news.politicsEconomicsfeedfeed",
  ],
  [
    "NEWS_POLITICS_ECONOMICS_FEED_ARTICLE",
    "News Politics Economics Feed -> Article",
    "news.politicsEconomicsfeed.article",
  ],
  ["NEWS_ENTREPRENEURSHIP_FEED", "news entrepreneurship feed", "news.entrepreneurshipfeed"],
  [
    "NEWS_ENTREPRENEURSHIP_FEED_ARTICLE",
    "News Entrepreneurship Feed -> Article",
    "news.entrepreneurshipfeed.article",
  ],
  ["NEWS_HR_FEED", "news hr feed", "news.hrfeed"],
  ["NEWS_HR_FEED_ARTICLE", "News Hr Feed -> Article", "news.hrfeed.article"],
  ["NEWS_INNOVATION_FEED", "news innovation feed", "news.innovationfeed"],
  [
    "NEWS_INNOVATION_FEED_ARTICLE",
    "News Innovation Feed -> Article",
    "news.innovationfeed.article",
  ],
  ["NEWS_TECH_FEED", "news tech feed", "news.techfeed"],
  ["NEWS_TECH_FEED_ARTICLE", "News Tech Feed -> Article", "news.techfeed.article"],
  ["NEWS_CULTURE_FEED", "news culture feed", "news.culturefeed"],
  ["NEWS_CULTURE_FEED_ARTICLE", "News Culture Feed -> Article", "news.culturefeed.article"],
  ["PAPER", "Paper", "paper", "NewspaperScreen"],
  ["PAPER_ARTICLE", "Paper -> Article", "paper.article", "NewspaperArticle"],
  ["PAPER_PDF", "Paper -> PDF", "paper.pdf", "PdfScreen"],
  ["PERSONALISED_NEWS", "My Profile -> News", "myprofile.news"],
  ["PODCAST", "Podcast", "podcast", "PodcastComponent"],
  ["PODCASTS_ALL_EPISODES", "Podcasts -> All Episodes", "podcasts.allEpisodes"],
  ["PODCASTS_RECENT_EPISODES", "Podcasts -> Recent Episodes", "podcasts.recentEpisodes"],
  ["PODCASTS_PLAYLIST", "Podcasts -> All Episodes -> Playlist", "podcasts.allEpisodes.playlist"],
  ["PODCASTS_AUDIO_ARTICLES", "Podcasts -> Audio Articles", "podcasts.audioArticles"],
  ["PORTFOLIO_ADD", "Portfolio add", "portfolioAdd"],
  ["PORTFOLIO_ADD_ISSUE", "Portfolio add issue", "PortfolioAddIssue"],
  ["PORTFOLIO_ADD_TRANSACTION", "Portfolio add transaction", "PortfolioAddTransaction"],
  ["PORTFOLIO_EDIT", "Portfolio edit", "portfolioEdit"],
  ["PORTFOLIO_EDIT_TRANSACTION", "Portfolio edit transaction", "PortfolioEditTransaction"],
  ["PORTFOLIO_HISTORY", "Portfolio history", "portfolioHistory"],
  ["PROFILE", "Profile", "profile", "ProfileScreen"],
  ["PROFILE_ARCHIVE", "My profile -> Archive", "myprofile.archive"],
  ["PROFILE_ARTICLE", "Profile -> Article", "profile.article", "ArticleComponent"],
  ["PROFILE_BOOKMARK", "Profile -> Bookmarks", "profile.bookmark", "BookmarksScreen"],
  ["PROFILE_KEYWORDS", "Profile -> Keywords", "profile.keywords", "KeywordsScreen"],
  ["PROFILE_LOGIN", "Profile -> Login", "profile.login", "LoginScreen"],
  ["PROFILE_LOGOUT", "Profile -> Logout", "profile.logout", "SettingsScreen"],
  [
    "PROFILE_PORTFOLIO_ARTICLE",
    "My Profile -> Portfolio -> Article",
    "myprofile.portfolio.article",
  ],
  [
    "PROFILE_PORTFOLIO_OVERVIEW",
    "My Profile -> Portfolio -> Overview",
    "myprofile.portfolio.overview",
  ],
  [
    "PROFILE_PORTFOLIO_POSITION",
    "My Profile -> Portfolio -> Positions",
    "myprofile.portfolio.positions",
  ],
  [
    "PROFILE_PORTFOLIO_LIST",
    "My Profile -> Portfolio -> List",
    "myprofile.portfolio.list",
    "WalletScreen",
  ],
  [
    "PROFILE_PORTFOLIO_STOCK",
    "My Profile -> Portfolio -> Stocks",
    "myprofile.portfolio.stock",
    "StockDetail",
  ],
  ["PROFILE_SELECTION", "My Profile -> Selection", "myprofile.selection"],
  ["PROFILE_SELECTION_ADD", "My Profile -> Selection -> Add", "myprofile.selection.add"],
  ["PROFILE_SELECTION_STOCK", "My Profile -> Selection -> Stock", "myprofile.selection.stock"],
  ["PROFILE_WALLET", "My profile -> Portfolio", "myprofile.portfolio", "WalletScreen"],
  [
    "RECOMMENDED_NEWS_ARTICLE",
    "Recommended News -> Article",
    "news.recommended.article",
    "ArticleComponent",
  ],
  ["MIRELO", "Mirelo", "mirelo"],
  ["MIRELO_ARTICLE", "Mirelo -> Article", "mirelo.article"],
  ["MIRELO_CATEGORY_FEED", "Mirelo -> $category Feed", "mirelo.$category.feed"],
  [
    "MIRELO_CATEGORY_FEED_ARTICLE",
    "Mirelo -> $category Feed -> Article",
    "mirelo.$category.feed.article",
  ],
  [
    "MIRELO_GUIDE_CATEGORY_FEED",
    "Mirelo -> guide -> $category Feed",
    "mirelo.guide.$category.feed",
  ],
  [
    "MIRELO_GUIDE_CATEGORY_FEED_ARTICLE",
    "Mirelo -> guide -> $category Feed-> Article",
    "mirelo.guide.$category.feed.article",
  ],
  ["MIRELO_SEARCH", "Mirelo -> Search", "mirelo.search"],
  ["MIRELO_GUIDE_SEARCH", "Mirelo -> Guide -> Search", "mirelo.guide.search"],
  ["MIRELO_GUIDE_ARTICLE", "Mirelo -> Guide -> Article", "mirelo.guide.article"],
  ["MIRELO_SEARCH_ARTICLE", "Mirelo -> Search -> Article", "mirelo.search.article"],
  [
    "MIRELO_GUIDE_SEARCH_ARTICLE",
    "Mirelo -> Guide -> Search -> Article",
    "mirelo.guide.search.article",
  ],
  ["SEARCH", "Search", "search", "SearchScreen"],
  ["SEARCH_ARTICLE", "Search -> Article", "search.article", "ArticleComponent"],
  ["TWIPE_NEWSPAPER", "Twipe Newspaper Kiosk", "newspaper.twipeNewspaperKiosk"],
  [
    "ONBOARDING_NOTIFICATION_SELECTION",
    "Onboarding -> Notification Selection",
    "onboarding.notification_selection",
    "OnboardingNotificationSelection",
  ],
  [
    "ONBOARDING_APP_TRACKING",
    "Onboarding -> App Tracking",
    "onboarding.app_tracking",
    "OnboardingAppTracking",
  ],
  [
    "ONBOARDING_AUTHENTICATION_OVERVIEW",
    "Onboarding -> Authenthication Overview",
    "onboarding.authentication_overview",
    "OnboardingAuthenthicationOverview",
  ],
] as const;

/**
 * The union of the literal keys in the first column. It stays this narrow only because the table
 * is declared "as const"; without that it would widen to string, and a misspelt key on the map
 * would compile. A new row extends the union by itself.
 */
type PageKey = (typeof PAGES)[number][0];

/**
 * The numeric index, starting at 0, by which the app identifies a page that it reports to
 * analytics.
 */
export type SnowplowPage = number;

/** Maps the key of each analytics page to its numeric index, and each index back to the key. */
export const SnowplowPage = Object.fromEntries(
  PAGES.flatMap(([key], page) => [
    [key, page],
    [page, key],
  ]),
) as Readonly<Record<PageKey, SnowplowPage>> & { readonly [page: number]: PageKey };

/**
 * Page names in table order, so the position equals the page number: MARKETS is the tenth row, has
 * number 9, and entry 9 is "Markets". Entries are raw, so some still contain "$category";
 * getSnowplowPageName returns the filled form.
 */
export const SNOWPLOW_PAGE_NAMES: readonly string[] = PAGES.map(([, name]) => name);
/**
 * Page ids in the same order as the names, which keeps both lists in step: entry 10 is
 * "markets.article" and belongs to the name "Markets -> Article". Placeholders are still unfilled
 * here too.
 */
export const SNOWPLOW_PAGE_IDS: readonly string[] = PAGES.map(([, , id]) => id);
/**
 * The screen class name that Firebase Analytics receives for each page, or undefined if the page
 * has none.
 */
export const SNOWPLOW_PAGE_CLASS_NAMES: readonly (string | undefined)[] = PAGES.map(
  ([, , , className]) => className,
);

/**
 * Placeholder values by key, with the key written without its dollar sign: { category: "wine" }
 * fills "$category". Only the first occurrence of a placeholder is replaced, so a text should hold
 * each one at most once. The value goes in through a replacer function, which keeps sequences such
 * as "$&" inside a value literal instead of letting replace interpret them. Keys are applied one
 * after the other, so a key that is the beginning of another key would also match the longer
 * placeholder.
 */
type Values = Readonly<Record<string, string>>;

/** Replaces each "$key" placeholder in an analytics label with the value given for that key. */
export const fillPlaceholders = (text: string, values: Values = {}): string =>
  Object.entries(values).reduce(
    (filled, [key, value]) => filled.replace(`$${key}`, () => value),
    text,
  );

/**
 * Shared by the name and id lookups, so that both treat unknown pages and placeholders alike. A
 * page is a plain number to the compiler, so one outside the table can arrive here; it gives
 * undefined instead of an error, and the check must come before the filling, which needs a string.
 * If values is omitted, the text comes back with its placeholders untouched.
 */
const lookUp = (texts: readonly string[], page: SnowplowPage, values?: Values) =>
  texts[page] === undefined ? undefined : fillPlaceholders(texts[page], values);

/**
 * Gives the readable name of a page, or undefined for a number that has no row. For
 * MIRELO_CATEGORY_FEED, the values { category: "Wine" } turn "Mirelo -> $category Feed" into
 * "Mirelo -> Wine Feed"; without values the placeholder would remain in the result.
 */
export const getSnowplowPageName = (page: SnowplowPage, values?: Values) =>
  lookUp(SNOWPLOW_PAGE_NAMES, page, values);

/** Returns whether a scroll event shows that the reader has reached the middle of a page. */
export function isHalfwayPage({ nativeEvent }: { nativeEvent: Partial<NativeScrollEvent> }) {
  // The event is typed as partial, so each of these can be missing and has to be checked before
  // its fields are read.
  const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
  // A scroll event can arrive after the reader has left the page, and then reports a height of 0.
  if (!layoutMeasurement || !contentOffset || !contentSize?.height) return false;
  // The bottom edge of the viewport is compared, not its top. With a viewport of 800 and content
  // of 2000, the middle is 1000, so an offset of 199 gives 999 and false, while 200 gives 1000 and
  // true. Content no taller than twice the viewport counts as halfway at offset 0, before the
  // reader scrolls.
  return layoutMeasurement.height + contentOffset.y >= contentSize.height / 2;
}

/**
 * Gives the id of a page under the same rules as the name. A value is inserted exactly as given,
 * with no change of case: { category: "wine" } turns "mirelo.$category.feed" into
 * "mirelo.wine.feed", whereas "Wine" would give "mirelo.Wine.feed". A caller that wants different
 * spellings in name and id must pass different values.
 */
export const getSnowplowPageId = (page: SnowplowPage, values?: Values) =>
  lookUp(SNOWPLOW_PAGE_IDS, page, values);
