import { combineReducers, type UnknownAction } from "redux";
import { articleSourcesReducer } from "@/article/state/articleSources";
import { articleReducer } from "@/content/state/activeArticle";
import { bookmarkReducer } from "@/content/state/bookmark";
import { mostReadNewsReducer } from "@/content/state/mostReadNews";
import { newsReducer } from "@/content/state/news";
import { paywallReducer } from "@/content/state/paywalls";
import { positionReducer } from "@/content/state/position";
import { relatedArticlesReducer } from "@/content/state/relatedArticles";
import { stockMarketSettingsReducer } from "@/content/state/stockMarketSettings";
import { twitterReducer } from "@/content/state/twitter";
import { actionStatusesReducer } from "@/core/state/actionStatuses";
import { appStateReducer } from "@/core/state/appState";
import { ACTION_RESET, cacheReducer } from "@/core/state/cache";
import { campaignReducer } from "@/core/state/campaign";
import { configurationReducer } from "@/core/state/configuration";
import { feedbackReducer } from "@/core/state/feedback";
import { realmReducer } from "@/core/state/realm";
import { recentlyReadReducer } from "@/core/state/recentlyRead";
import { subscriptionReducer } from "@/core/state/subscription";
import { technicalErrorsReducer } from "@/core/state/technicalErrors";
import { tokenReducer } from "@/core/state/token";
import { userReducer } from "@/core/state/user";
import { fundsReducer } from "@/markets/state/funds";
import { issueValuesReducer } from "@/markets/state/issueValues";
import { marketNewsReducer } from "@/markets/state/marketNews";
import { searchReducer } from "@/markets/state/search";
import { watchlistReducer } from "@/markets/state/watchlist";
import { podcastReducer } from "@/media/state/podcast";
import { videoReducer } from "@/media/state/video";
import { navigationReducer } from "@/navigation/state/navigation";
import { keywordReducer } from "@/news/state/keywords";
import { walletReducer } from "@/portfolio/state/wallet";

const reduceSlices = combineReducers({
  token: tokenReducer,
  actionStatuses: actionStatusesReducer,
  appState: appStateReducer,
  articleSources: articleSourcesReducer,
  cache: cacheReducer,
  configuration: configurationReducer,
  keywords: keywordReducer,
  market: combineReducers({
    stockMarketSettings: stockMarketSettingsReducer,
    issueValues: issueValuesReducer,
    marketNews: marketNewsReducer,
  }),
  navigation: navigationReducer,
  news: newsReducer,
  recentlyRead: recentlyReadReducer,
  paywalls: paywallReducer,
  realm: realmReducer,
  relatedArticles: relatedArticlesReducer,
  search: searchReducer,
  subscription: subscriptionReducer,
  technicalErrors: technicalErrorsReducer,
  twitter: twitterReducer,
  user: userReducer,
  wallet: walletReducer,
  watchlist: watchlistReducer,
  bookmark: bookmarkReducer,
  campaign: campaignReducer,
  feedback: feedbackReducer,
  position: positionReducer,
  funds: fundsReducer,
  mostReadNews: mostReadNewsReducer,
  podcast: podcastReducer,
  article: articleReducer,
  video: videoReducer,
});

export type RootState = ReturnType<typeof reduceSlices>;

/** The Redux slices that keep their state when the store is reset. */
const KEPT_AT_RESET = [
  "token",
  "configuration",
  "navigation",
  "realm",
  "user",
  "bookmark",
  "position",
  "mostReadNews",
  "article",
] as const satisfies (keyof RootState)[];

export function rootReducer(
  state: Partial<RootState> | undefined,
  action: UnknownAction,
): RootState {
  const isReset = action.type === ACTION_RESET && state !== undefined;
  return reduceSlices(isReset ? keep(state) : state, action);
}

const keep = (state: Partial<RootState>): Partial<RootState> =>
  Object.fromEntries(KEPT_AT_RESET.map((slice) => [slice, state[slice]]));
