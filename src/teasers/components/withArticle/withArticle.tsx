import type { ComponentType } from "react";
import { useArticle } from "@/content/database/useStoredItem";
import type { Article } from "@/content/model/article/Article";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";

type ArticleLoaderProps = {
  urn: string;
  /**
   * Whether the article is fetched from the server, in addition to being read from local storage.
   */
  fetch?: boolean;
};

/** Passes the stored article for the `urn` prop to a component, and re-renders when it changes. */
export function withArticle<Props extends ArticleLoaderProps>(
  Component: ComponentType<Props & { article?: Article }>,
): ComponentType<Props> {
  return function ArticleLoader(props: Props) {
    const article = useArticle(props.urn, props.fetch);
    return (
      <ErrorBoundary>
        <Component {...props} article={article} />
      </ErrorBoundary>
    );
  };
}
