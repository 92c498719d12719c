import type { ReactNode } from "react";
import { RowList, type RowListProps } from "@/platform/views/rowList";
import { uniqueKeys } from "../../uniqueKeys";
import { ErrorBoundary } from "../ErrorBoundary/ErrorBoundary";
import { RefreshControl } from "../RefreshControl/RefreshControl";

export type { RowListHandle as ListHandle } from "@/platform/views/rowList";

type Row<T> = { item: T; index: number };

type ListProps<T> = Omit<RowListProps<T>, "refreshControl" | "keys"> & {
  /**
   * Returns a row's id, which lets the list keep the row's state and the scroll position when the
   * data changes. The id must not be the row's index. Two rows may have the same id.
   */
  keyExtractor: (item: T) => string;
  refreshing?: boolean;
  onRefresh?: () => void;
};

const RowContent = <T,>({ row, draw }: { row: Row<T>; draw: (row: Row<T>) => ReactNode }) =>
  draw(row);

/**
 * The list component of every feed. It keeps the reader's scroll position, supports
 * pull-to-refresh, and leaves out a row that throws while rendering.
 */
export const List = <T,>({
  refreshing = false,
  onRefresh,
  renderItem,
  keyExtractor,
  ...rest
}: ListProps<T>) => (
  <RowList
    {...rest}
    keys={uniqueKeys(rest.data ?? [], keyExtractor)}
    renderItem={(row) => (
      <ErrorBoundary>
        <RowContent row={row} draw={renderItem} />
      </ErrorBoundary>
    )}
    refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
  />
);
