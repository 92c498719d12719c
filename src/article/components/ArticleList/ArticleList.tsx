import { type ComponentProps, useEffect, useEffectEvent, useState } from "react";
import { List } from "@/design/components/List/List";
import { ArticleTestIds } from "@/design/testIds/article";

/** In visible lengths. */
const END_IS_NEAR = 2;
/** Fills a phone's first screen below the header; the rest follows in the next frames. */
const FIRST_PARAGRAPHS = 4;

type ArticleListProps<T> = Omit<ComponentProps<typeof List<T>>, "onEndReached"> & {
  onEndReached?: () => void;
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
  // A list mounts its footer below the first few rows, where its ads would count as in sight.
  const [hasNearedEnd, setNearedEnd] = useState(false);
  const reachEnd = () => {
    setNearedEnd(true);
    onEndReached?.();
  };
  // A list without rows, as that of a video article, does not report its end.
  const isEmpty = !isLoading && !rest.data?.length;
  const reachEndAtOnce = useEffectEvent(reachEnd);
  useEffect(() => {
    if (isEmpty) reachEndAtOnce();
  }, [isEmpty]);
  return (
    <List
      {...rest}
      ListFooterComponent={hasNearedEnd && !isLoading ? ListFooterComponent : null}
      initialNumToRender={FIRST_PARAGRAPHS}
      removeClippedSubviews={false}
      onEndReached={isLoading ? undefined : reachEnd}
      onEndReachedThreshold={END_IS_NEAR}
      scrollEventThrottle={100}
      testID={ArticleTestIds.list}
    />
  );
}
