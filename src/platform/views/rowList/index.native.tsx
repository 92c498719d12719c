import { memo } from "react";
import { FlatList } from "react-native";
import type { RowListProps } from "./types";

export type { RowListHandle, RowListProps } from "./types";

/** Stays at the row that the reader sees when rows join above it. */
const KEEPS_PLACE = { minIndexForVisible: 0 };

type RowProps<T> = { item: T; index: number; draw: RowListProps<T>["renderItem"] };

/** Each batch of rows that joins a list draws the whole list: those that stand already stay out. */
const Row = memo(<T,>({ item, index, draw }: RowProps<T>) => draw({ item, index })) as <T>(
  props: RowProps<T>,
) => ReturnType<RowListProps<T>["renderItem"]>;

/** A long list, of which the device draws what is near the reader. */
export const RowList = <T,>({ ref, renderItem, ...rest }: RowListProps<T>) => (
  <FlatList
    maintainVisibleContentPosition={KEEPS_PLACE}
    {...rest}
    ref={ref as React.Ref<FlatList<T>>}
    renderItem={({ item, index }) => <Row item={item} index={index} draw={renderItem} />}
  />
);
