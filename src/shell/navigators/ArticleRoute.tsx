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

/** The reader's page; fetched ahead, so that the first article opens without a wait. */
export const ArticleRoute = lazyScreen(
  () => import("@/article/screens/ArticleScreen/ArticleScreen"),
  "ArticleScreen",
  Waiting,
);

/** The article comes along with the screen that a reader in a hurry still has to wait for. */
function Waiting({ children }: { children: ReactNode }) {
  const { urn, shownUrn = urn } = useRoute<RouteProp<RootRoutes, "Article">>().params;
  const dispatch = useDispatch();
  // An earlier visit may still wait for it.
  const isAsked = useIsRunning(actionArticleFetch(shownUrn));
  const ask = useEffectEvent(() => {
    if (!isAsked && isUrnType(shownUrn, UrnType.ARTICLE)) dispatch(actionArticleFetch(shownUrn));
  });
  useEffect(() => afterTransition(() => ask()), []);
  return <Screen>{children}</Screen>;
}
