import { useSelector } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowArticleSource, SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { actionFetchMostReadNews, selectMostReadNews } from "@/content/state/mostReadNews";
import type { RealmState } from "@/core/state/realm";
import { LoadError } from "@/design/components/errors/LoadError";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { useRetryOnFocus } from "@/design/hooks/useRetryOnFocus";
import { usePageView } from "@/navigation/usePageView";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { openTeaser } from "@/teasers/openTeaser";
import { useListRequest } from "../../queries/listRequest";
import { NewsMostRead } from "./NewsMostRead";
import { NewsMostReadSkeletonLoader } from "./NewsMostReadSkeletonLoader";

const openArticle: ArticlePress = (urn, options) =>
  openTeaser(urn, options, {
    source: SnowplowArticleSource.MOST_READ,
    action: SnowplowTransitionTypes.MOST_READ_CLICK,
  });

/** What readers read most. */
export function NewsMostReadScreen() {
  usePageView(SnowplowPage.MOST_READ);

  const feed = useSelector(selectMostReadNews);
  const request = useListRequest(actionFetchMostReadNews);
  const { isRunning, isSuccess, isError, isOffline, isReloading, fetch, reload } = request;
  const hasFinished = useFinishAnimations(fetch);
  // Clearing the app's data takes the articles, but not this list.
  const isReadable = useSelector(({ realm }: { realm: RealmState }) =>
    feed.some(({ urn }) => realm.article[urn]),
  );
  useRetryOnFocus(actionFetchMostReadNews, isReadable);

  if (isError && !isReadable) return <LoadError isOffline={isOffline} onActionPress={fetch} />;
  const isUnknown = !feed.length && !isSuccess && !isError;
  if ((isRunning && !isReadable) || isUnknown || !hasFinished)
    return <NewsMostReadSkeletonLoader />;
  return (
    <NewsMostRead
      mostReadNews={feed}
      navigateToArticle={openArticle}
      onRefresh={reload}
      isRefreshing={isReloading}
    />
  );
}
