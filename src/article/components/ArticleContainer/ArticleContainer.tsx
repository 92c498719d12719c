import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { TrackAttentionTime } from "@/analytics/attention/useAttentionPing";
import {
  actionTrackAttentionTimeSelfDescribingEvent,
  TrackingLocation,
} from "@/analytics/state/trackingActions";
import { useArticle } from "@/content/database/useStoredItem";
import { actionSetActiveArticle } from "@/content/state/activeArticle";
import { actionArticleFetch } from "@/content/state/articleRequests";
import {
  type ActionStatusesState,
  getActionStatus,
  isActionStatusError,
  isActionStatusOffline,
  isActionStatusRunning,
} from "@/core/state/actionStatuses";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { ArticleContext } from "@/navigation/model/ArticleContext";
import { NewsArticleContainer } from "../NewsArticleContainer/NewsArticleContainer";
import { type PageMoment, pageViewAfter } from "./pageViewAfter";
import { useAccess } from "./useAccess";

export type TrackPage = (
  transitionType: string | undefined,
  hasAccess: boolean | undefined,
  trackingLocation: TrackingLocation,
) => void;

type ArticleContainerProps = {
  urn: string;
  articleContext: ArticleContext;
  /** The page is the one in sight among its neighbours; a page alone has none. */
  isSwiperFocused?: boolean;
  /** Reports a view of this page. */
  onFocusTracking: TrackPage;
};

/** One article: what is stored of it at once, the rest as soon as the page has come to rest. */
export function ArticleContainer({
  urn,
  articleContext,
  isSwiperFocused,
  onFocusTracking,
}: ArticleContainerProps) {
  const dispatch = useDispatch();
  const article = useArticle(urn);
  const status = useSelector((state: { actionStatuses: ActionStatusesState }) =>
    getActionStatus(state, actionArticleFetch(urn)),
  );
  const { hasAccess, isAccessLoading, accessStatus, checkAccess } = useAccess(urn);
  const isNavigationFocused = useIsFocused();
  const standaloneArticle = articleContext === ArticleContext.STAND_ALONE;
  const isCurrent = standaloneArticle || Boolean(isSwiperFocused);

  const fetchAll = () => {
    dispatch(actionArticleFetch(urn));
    checkAccess();
  };
  const isSettled = useFinishAnimations(() => {
    fetchAll();
    if (isCurrent && hasAccess && articleContext !== ArticleContext.SWIPER_LOADED) {
      onFocusTracking(undefined, hasAccess, TrackingLocation.TRACK_ARTICLE_CACHE);
    }
  });

  // A text that is being read stays while somebody asks for it anew.
  const [readyUrn, setReadyUrn] = useState<string>();
  const isReady = isSettled && status !== undefined && !isActionStatusRunning(status);
  if (isReady && readyUrn !== urn) setReadyUrn(urn);

  // The buttons at the foot of the screen act on the article in sight, also after a way back to it.
  useEffect(() => {
    if (!article || !isCurrent || !isNavigationFocused) return;
    const { shareUrl, title, section } = article;
    dispatch(actionSetActiveArticle({ urn: article.urn, shareUrl, title, section }));
  }, [article, isCurrent, isNavigationFocused, dispatch]);

  const moment: PageMoment = {
    access: accessStatus,
    fetch: status?.status,
    paragraphs: article?.paragraphs,
    isSwiperFocused: Boolean(isSwiperFocused),
  };
  const lastMoment = useRef(moment);
  const trackChange = useEffectEvent(() => {
    const view = pageViewAfter(lastMoment.current, moment, articleContext);
    lastMoment.current = moment;
    if (view) onFocusTracking(view.transitionType, hasAccess, view.trackingLocation);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each is a part of the moment
  useEffect(
    () => trackChange(),
    [moment.access, moment.fetch, moment.paragraphs, moment.isSwiperFocused],
  );

  const trackAttentionTime: TrackAttentionTime = (...ping) =>
    dispatch(actionTrackAttentionTimeSelfDescribingEvent(...ping));
  return (
    <NewsArticleContainer
      urn={urn}
      article={article}
      isLoading={!isReady && readyUrn !== urn}
      isOffline={isActionStatusOffline(status)}
      isError={isActionStatusError(status)}
      hasAccess={hasAccess}
      isAccessLoading={isAccessLoading}
      isSwiperFocused={isSwiperFocused}
      isNavigationFocused={isNavigationFocused}
      standaloneArticle={standaloneArticle}
      trackAttentionTime={trackAttentionTime}
      onRefresh={fetchAll}
    />
  );
}
