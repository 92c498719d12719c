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
  /** One unique key for each item of `data`. */
  keys: readonly string[];
  ItemSeparatorComponent?: ComponentType;
  renderItem: (row: { item: T; index: number }) => ReactElement | null;
};
