import { memo } from "react";
import { FlatList } from "react-native";
import { revealingPlaces } from "../lazyPlace";
import type { RowListProps } from "./types";

export type { RowListHandle, RowListProps } from "./types";

/**
 * The visible row stays in place when rows are added above it. React Native does that even at
 * offset 0, where new rows would arrive above the screen, unless it is given a threshold.
 */
const KEEPS_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 1 };

type RowProps<T> = { item: T; index: number; draw: RowListProps<T>["renderItem"] };

/** FlatList renders all of its rows for each new batch; the memo skips those that are mounted. */
const Row = memo(<T,>({ item, index, draw }: RowProps<T>) => draw({ item, index })) as <T>(
  props: RowProps<T>,
) => ReturnType<RowListProps<T>["renderItem"]>;

/** A long list for iOS and Android, where FlatList renders only the rows near the viewport. */
export const RowList = <T,>({ ref, keys, renderItem, ...rest }: RowListProps<T>) => (
  <FlatList
    maintainVisibleContentPosition={KEEPS_PLACE}
    {...rest}
    {...revealingPlaces(rest)}
    ref={ref as React.Ref<FlatList<T>>}
    keyExtractor={(_item, index) => keys[index]}
    renderItem={({ item, index }) => <Row item={item} index={index} draw={renderItem} />}
  />
);
