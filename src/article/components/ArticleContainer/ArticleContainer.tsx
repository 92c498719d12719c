import { useEffect, useEffectEvent, useRef, useState } from "react";
import { TrackingLocation } from "@/analytics/state/trackingActions";
import { useArticle } from "@/content/database/useStoredItem";
import { actionArticleFetch } from "@/content/state/articleRequests";
import { ActionStatusEnum } from "@/core/state/actionStatuses";
import { ArticlePage } from "./ArticlePage";
import { ownText, type PageMoment, pageViewAfter } from "./pageViewAfter";
import { type ArticleContainerProps, useArticlePage } from "./useArticlePage";

/** Shows the stored part of an article at once and fetches the rest after the screen transition. */
export function ArticleContainer(props: ArticleContainerProps) {
  const { urn, articleContext, isSwiperFocused, onFocusTracking } = props;
  const article = useArticle(urn);
  const { page, isSettled, fetchStatus } = useArticlePage(props, {
    item: article,
    fetchAction: actionArticleFetch(urn),
    cacheLocation: TrackingLocation.TRACK_ARTICLE_CACHE,
  });

  // An article's text stays visible while the article is refetched.
  const [readyUrn, setReadyUrn] = useState<string>();
  const isReady = isSettled && fetchStatus && fetchStatus !== ActionStatusEnum.RUNNING;
  if (isReady && article?.paragraphs?.length && readyUrn !== urn) setReadyUrn(urn);

  const moment: PageMoment = {
    access: page.access.status,
    hasAccess: page.access.hasAccess,
    fetch: fetchStatus,
    text: article?.paragraphs?.map(ownText).join("\n"),
    isSwiperFocused: Boolean(isSwiperFocused),
  };
  const lastMoment = useRef(moment);
  const trackChange = useEffectEvent(() => {
    const view = pageViewAfter(lastMoment.current, moment, articleContext);
    lastMoment.current = moment;
    if (view) onFocusTracking(view.transitionType, moment.hasAccess, view.trackingLocation);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change to any listed value may need an analytics page view.
  useEffect(
    () => trackChange(),
    [moment.access, moment.hasAccess, moment.fetch, moment.text, moment.isSwiperFocused],
  );

  return <ArticlePage {...page} article={article} isLoading={!isReady && readyUrn !== urn} />;
}
