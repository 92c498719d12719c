import { type RouteProp, useRoute } from "@react-navigation/native";
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { useDispatch } from "react-redux";
import { actionArticleFetch } from "@/content/state/articleRequests";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { useIsRunning } from "@/core/useActionStatus";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";
import { afterTransition } from "@/platform/system/interactions";

/** The article screen, which is prefetched so that the first article opens without delay. */
export const ArticleRoute = lazyScreen(
  () => import("@/article/screens/ArticleScreen/ArticleScreen"),
  "ArticleScreen",
  Waiting,
);

/** Starts fetching the article while the code of the article screen is still loading. */
function Waiting({ children }: { children: ReactNode }) {
  const { urn, shownUrn = urn } = useRoute<RouteProp<RootRoutes, "Article">>().params;
  const dispatch = useDispatch();
  // A request for this article may already be in progress; in that case no second one is sent.
  const isAsked = useIsRunning(actionArticleFetch(shownUrn));
  const ask = useEffectEvent(() => {
    if (!isAsked && isUrnType(shownUrn, UrnType.ARTICLE)) dispatch(actionArticleFetch(shownUrn));
  });
  useEffect(() => afterTransition(() => ask()), []);
  return <Screen>{children}</Screen>;
}
