import { useEffect, useRef } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { TrackAttentionTime } from "@/analytics/attention/useAttentionPing";
import { ArticleType } from "@/content/model/article/ArticleType";
import {
  actionFetchReadMoreArticles,
  actionInlineStoriesFetch,
} from "@/content/state/articleRequests";
import { useReturn } from "@/core/load/useReturn";
import {
  type FundsState,
  mapFundsToItem,
  selectAllFunds,
  selectFunds,
} from "@/markets/state/funds";
import { ArticleGate, type ArticleGateProps } from "../ArticleGate/ArticleGate";
import { NewsArticle } from "../NewsArticle/NewsArticle";
import { WeekendArticle } from "../WeekendArticle/WeekendArticle";
import { weekendReadMoreUrns } from "../WeekendArticle/weekendParagraphs";
import { fundsRequest, newsEndRequests, relatedRequest } from "./newsEndRequests";

export type ArticlePageProps = Omit<ArticleGateProps, "blog" | "children"> & {
  isLoading: boolean;
  /** Whether this article is the visible page in the horizontal pager of articles. */
  isSwiperFocused?: boolean;
  /** Whether the article's screen has the navigation focus. */
  isNavigationFocused: boolean;
  standaloneArticle: boolean;
  /** Whether the article was opened by a link that contains its ID. */
  isLinked?: boolean;
  trackAttentionTime: TrackAttentionTime;
};

/** Renders any article that is not from the magazine, and fetches its related content. */
export function NewsArticleContainer({
  urn,
  article,
  isLoading,
  isSwiperFocused = true,
  isNavigationFocused,
  standaloneArticle,
  trackAttentionTime,
  ...known
}: ArticlePageProps) {
  const dispatch = useDispatch();
  const fundsList = useSelector(selectAllFunds);
  const fundsEntry = useSelector((state: { funds: FundsState }) => selectFunds(state, urn));

  const isInFront = isSwiperFocused && isNavigationFocused;
  const isInSight = standaloneArticle || isInFront;
  useEffect(() => {
    if (isInSight && article?.embedded?.inlineStories) dispatch(actionInlineStoriesFetch(article));
  }, [isInSight, article, dispatch]);

  const hasReachedEnd = useRef(false);
  const onEndReached = () => {
    if (hasReachedEnd.current || !article?.nodes) return;
    hasReachedEnd.current = true;
    for (const request of newsEndRequests(article)) dispatch(request);
  };

  // Nothing is fetched here for an article whose end the reader has not reached.
  useReturn(relatedRequest(article ?? { urn }), isInFront);
  useReturn(fundsRequest(article ?? { urn }), isInFront);

  const onWeekendEndReached = () => {
    const urns = article ? weekendReadMoreUrns(article) : [];
    if (urns.length) dispatch(actionFetchReadMoreArticles(urns));
  };

  const page = { article, isLoading, isSwiperFocused, standaloneArticle, trackAttentionTime };
  return (
    <ArticleGate urn={urn} article={article} {...known}>
      {article?.articleType === ArticleType.WEEKEND ? (
        <WeekendArticle {...page} onEndReached={onWeekendEndReached} />
      ) : (
        <NewsArticle
          {...page}
          funds={mapFundsToItem(fundsList, fundsEntry)}
          onEndReached={onEndReached}
        />
      )}
    </ArticleGate>
  );
}
