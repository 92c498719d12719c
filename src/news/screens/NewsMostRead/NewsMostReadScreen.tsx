import { useIsFocused } from "@react-navigation/native";
import { useDispatch, useSelector } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowArticleSource, SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { actionFetchMostReadNews, selectMostReadNews } from "@/content/state/mostReadNews";
import { useActionLoad } from "@/core/load/useLoad";
import { useReturn } from "@/core/load/useReturn";
import type { RealmState } from "@/core/state/realm";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { usePageView } from "@/navigation/usePageView";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { openTeaser } from "@/teasers/openTeaser";
import { useReload } from "../../queries/useReload";
import { NewsMostRead } from "./NewsMostRead";
import { NewsMostReadSkeletonLoader } from "./NewsMostReadSkeletonLoader";

const openArticle: ArticlePress = (urn, options) =>
  openTeaser(urn, options, {
    source: SnowplowArticleSource.MOST_READ,
    action: SnowplowTransitionTypes.MOST_READ_CLICK,
  });

/** Lists the most-read articles. */
export function NewsMostReadScreen() {
  usePageView(SnowplowPage.MOST_READ);

  const feed = useSelector(selectMostReadNews);
  const dispatch = useDispatch();
  const { isReloading, reload } = useReload(actionFetchMostReadNews);
  const hasFinished = useFinishAnimations(() => dispatch(actionFetchMostReadNews()));
  useReturn(actionFetchMostReadNews(), useIsFocused());
  // The list counts as loaded only if one of its articles is in the store, because clearing the
  // app's data removes the articles but keeps the list of their URNs.
  const isReadable = useSelector(({ realm }: { realm: RealmState }) =>
    feed.some(({ urn }) => realm.article[urn]),
  );
  const load = useActionLoad(actionFetchMostReadNews(), isReadable);

  if (load.state === "loading" || !hasFinished) return <NewsMostReadSkeletonLoader />;
  // An empty most-read list is not an error: the screen then renders only its header.
  if (load.state !== "ready" && load.state !== "empty") return <LoadStatus load={load} />;
  return (
    <NewsMostRead
      mostReadNews={feed}
      navigateToArticle={openArticle}
      onRefresh={reload}
      isRefreshing={isReloading}
    />
  );
}
