import type { ReactNode } from "react";
import { RowList, type RowListProps } from "@/platform/views/rowList";
import { ErrorBoundary } from "../ErrorBoundary/ErrorBoundary";
import { RefreshControl } from "../RefreshControl/RefreshControl";

export type { RowListHandle as ListHandle } from "@/platform/views/rowList";

type Row<T> = { item: T; index: number };

type ListProps<T> = Omit<RowListProps<T>, "refreshControl"> & {
  refreshing?: boolean;
  onRefresh?: () => void;
};

const DrawnRow = <T,>({ row, draw }: { row: Row<T>; draw: (row: Row<T>) => ReactNode }) =>
  draw(row);

/**
 * The list of every feed. It keeps the reader's place and refreshes by a pull; a row that fails to
 * draw is left out.
 */
export const List = <T,>({ refreshing = false, onRefresh, renderItem, ...rest }: ListProps<T>) => (
  <RowList
    {...rest}
    renderItem={(row) => (
      <ErrorBoundary>
        <DrawnRow row={row} draw={renderItem} />
      </ErrorBoundary>
    )}
    refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
  />
);
