import { type ComponentType, use } from "react";

let loading: Promise<ComponentType> | undefined;
let loaded: ComponentType | undefined;

/** Fetches the reader's page ahead, so that the first article opens without a wait. */
export function loadArticleScreen(): Promise<ComponentType> {
  loading ??= import("../../article/screens/ArticleScreen/ArticleScreen").then(
    ({ ArticleScreen }) => {
      loaded = ArticleScreen;
      return ArticleScreen;
    },
    (error) => {
      // Without a network now; the next try may find one.
      loading = undefined;
      throw error;
    },
  );
  return loading;
}

/** Like a lazy component, but one that has arrived is drawn at once, without a spinner before it. */
export function ArticleRoute() {
  const Screen = loaded ?? use(loadArticleScreen());
  return <Screen />;
}
