import { memo, type Ref } from "react";
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  VirtualizedList,
} from "react-native";
import { stackedRows } from "@/platform/stackedRows";
import { ErrorBoundary } from "../ErrorBoundary/ErrorBoundary";
import { RefreshControl } from "../RefreshControl/RefreshControl";

// Only inverted lists need the browser's wheel handler, which makes every frame wait for the layout.
Object.assign(VirtualizedList.prototype, { setupWebWheelHandler() {} });

type ListProps<T> = Omit<FlatListProps<T>, "refreshControl" | "keyExtractor"> & {
  /** Rows keep their state and place by it: never the index. */
  keyExtractor: (item: T) => string;
  ref?: Ref<FlatList<T>>;
  refreshing?: boolean;
  onRefresh?: () => void;
};

/** Stays at the row that the reader sees when rows join above it. */
const KEEPS_PLACE = { minIndexForVisible: 0 };

type RowProps<T> = { info: ListRenderItemInfo<T>; draw: ListRenderItem<T> };

const DrawnRow = <T,>({ info, draw }: RowProps<T>) => draw(info);

/** Each batch of rows that joins a list draws the whole list: those that stand already stay out. */
const Row = memo(
  DrawnRow,
  (old, now) =>
    old.draw === now.draw && old.info.item === now.info.item && old.info.index === now.info.index,
) as typeof DrawnRow;

/**
 * The list of every feed. It keeps the reader's place and refreshes by a pull; a row that fails to
 * draw is left out.
 */
export function List<T>({
  refreshing = false,
  onRefresh,
  renderItem,
  contentContainerStyle,
  ...rest
}: ListProps<T>) {
  return (
    <FlatList
      maintainVisibleContentPosition={KEEPS_PLACE}
      {...rest}
      // What stands in an empty list may fill it.
      contentContainerStyle={[rest.data?.length ? stackedRows : null, contentContainerStyle]}
      renderItem={
        renderItem &&
        ((info) => (
          <ErrorBoundary>
            <Row info={info} draw={renderItem} />
          </ErrorBoundary>
        ))
      }
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    />
  );
}
