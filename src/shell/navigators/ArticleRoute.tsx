import { Screen } from "@/navigation/components/Screen/Screen";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";

/** The reader's page; fetched ahead, so that the first article opens without a wait. */
export const ArticleRoute = lazyScreen(
  () => import("@/article/screens/ArticleScreen/ArticleScreen"),
  "ArticleScreen",
  Screen,
);
