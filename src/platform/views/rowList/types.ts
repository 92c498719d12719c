import type { ComponentType, ReactElement, Ref } from "react";
import type { FlatListProps } from "react-native";

export type RowListHandle = {
  scrollToOffset: (to: { offset: number; animated?: boolean }) => void;
};

export type RowListProps<T> = Omit<
  FlatListProps<T>,
  "keyExtractor" | "renderItem" | "horizontal" | "ItemSeparatorComponent"
> & {
  ref?: Ref<RowListHandle>;
  /** Rows keep their state and place by it: never the index. */
  keyExtractor: (item: T) => string;
  ItemSeparatorComponent?: ComponentType;
  renderItem: (row: { item: T; index: number }) => ReactElement | null;
};
