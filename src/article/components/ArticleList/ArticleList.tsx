import type { ComponentProps } from "react";
import { List } from "@/design/components/List/List";
import { ArticleTestIds } from "@/design/testIds/article";

/** In visible lengths. */
const END_IS_NEAR = 2;
/** Fills a phone's first screen below the header; the rest follows in the next frames. */
const FIRST_PARAGRAPHS = 4;

type ArticleListProps<T> = ComponentProps<typeof List<T>> & {
  /** Only the little that a list has told of the article is there, so nothing can end yet. */
  isLoading: boolean;
};

/** An article's paragraphs between its header and its footer. */
export function ArticleList<T>({
  isLoading,
  ListFooterComponent,
  onEndReached,
  ...rest
}: ArticleListProps<T>) {
  return (
    <List
      {...rest}
      ListFooterComponent={isLoading ? null : ListFooterComponent}
      initialNumToRender={FIRST_PARAGRAPHS}
      removeClippedSubviews={false}
      onEndReached={isLoading ? undefined : onEndReached}
      onEndReachedThreshold={END_IS_NEAR}
      scrollEventThrottle={100}
      testID={ArticleTestIds.list}
    />
  );
}
