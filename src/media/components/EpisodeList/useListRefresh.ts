import type { UseQueryResult } from "@tanstack/react-query";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";

/** The reader's pull, as lists take it. */
export function useListRefresh({ refetch }: Pick<UseQueryResult, "refetch">) {
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);
  return { refreshing: isRefetchingByUser, onRefresh: refetchByUser };
}
