import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { isAdvertisementNewsType, NewsItemType } from "@/content/model/feed/NewsItemType";
import { type MostReadNewsState, selectMostReadNews } from "@/content/state/mostReadNews";
import { type NewsState, selectMostRecentNewsFeed } from "@/content/state/news";
import type { MarketNewsState } from "@/markets/state/marketNews";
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
  if (source === MOST_READ) return selectMostReadNews(state).map(({ urn }) => urn);
  if (source !== MARKETS) return [];
  const isArticle = (type?: NewsItemType) =>
    type !== NewsItemType.HTML && type !== NewsItemType.PODCAST && !isAdvertisementNewsType(type);
  return state.market.marketNews.feed.flatMap(({ urn, type }) => (isArticle(type) ? urn : []));
}

/** Returns the URNs of the articles to swipe through, or undefined if an article is shown alone. */
export function chooseArticleUrns(
  state: ListsState,
  isLoggedIn: boolean,
  params: ArticleParams,
): readonly string[] | undefined {
  if (!isLoggedIn || params.isStandAloneArticle) return undefined;
  const urns = readList(state, params);
  return urns.includes(params.urn) ? urns : undefined;
}
