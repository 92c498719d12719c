import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { type MostReadNewsState, selectMostReadNewsUrns } from "@/content/state/mostReadNews";
import { type NewsState, selectMostRecentNewsFeed } from "@/content/state/news";
import { type MarketNewsState, selectMarketNewsFeedUrns } from "@/markets/state/marketNews";
import type { ArticleParams } from "@/navigation/model/routes";

export type ListsState = {
  news: NewsState;
  mostReadNews: MostReadNewsState;
  market: { marketNews: MarketNewsState };
};

const { MARKETS, MOST_READ, MOST_RECENT, PROFILE } = SnowplowArticleSource;

function readList(state: ListsState, { articleUrns, source }: ArticleParams): readonly string[] {
  if (articleUrns) return articleUrns;
  if (source === PROFILE || source === MOST_RECENT) {
    return selectMostRecentNewsFeed(state).articleUrns;
  }
  if (source === MOST_READ) return selectMostReadNewsUrns(state);
  return source === MARKETS ? selectMarketNewsFeedUrns(state) : [];
}

/** Returns the URNs of the articles to swipe through. There are none if an article stands alone. */
export function chooseArticleUrns(
  state: ListsState,
  isLoggedIn: boolean,
  params: ArticleParams,
): readonly string[] {
  return isLoggedIn && !params.isStandAloneArticle ? readList(state, params) : [];
}
