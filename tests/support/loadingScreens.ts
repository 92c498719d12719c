import type { RouteName } from "@/navigation/model/routes";

/** These screens hold other screens, or show what the app already has. */
type WithoutContent =
  | "Home"
  | "News"
  | "Market"
  | "Podcasts"
  | "Profile"
  | "Mirelo"
  | "Menu"
  | "MenuOverview"
  | "AccountSettings"
  | "About"
  | "Help"
  | "Privacy"
  | "Darkmode"
  | "ReadState"
  | "Licenses"
  | "Logging"
  | "Logs"
  | "DeveloperInfo"
  | "ArticleImages"
  | "Images"
  | "WebView"
  | "Chatbox"
  | "UpdateWatchlist"
  | "NewPortfolio";

/** These screens load their content with the same component as one that the tests open. */
type Alike =
  | "Newspaper"
  | "NewsNodefeed"
  | "PoliticsEconomics"
  | "Entrepreneurship"
  | "Kez"
  | "Zunda"
  | "Hr"
  | "Innovation"
  | "Tech"
  | "Opinion"
  | "BlogOrArticle"
  | "Travel"
  | "Interior"
  | "Design"
  | "Cars"
  | "Fashion"
  | "Architecture"
  | "Art"
  | "Sport"
  | "Lifestyle"
  | "MarketWatchlist"
  | "MarketWallet"
  | "Video";

/**
 * The screens that load content. The tests of recovery and of the reader's return have a line for each,
 * so a new screen is a type error there until it has its lines or is listed above.
 */
export type LoadingScreen = Exclude<RouteName, WithoutContent | Alike>;
