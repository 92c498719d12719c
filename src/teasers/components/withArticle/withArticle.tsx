import type { ComponentType } from "react";
import { useArticle } from "@/content/database/useStoredItem";
import type { Article } from "@/content/model/article/Article";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";

type ArticleLoaderProps = {
  urn: string;
  /** Also asks the server for the article. */
  fetch?: boolean;
};

/** Gives a view the stored article of its URN, as soon as there is one and whenever it changes. */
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
