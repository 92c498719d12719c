import { onlineManager, type UseQueryResult } from "@tanstack/react-query";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";

/** The reader's pull. Without a network a refetch waits for it, and the spinner would turn on. */
export function useListRefresh({ refetch }: Pick<UseQueryResult, "refetch">) {
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(async () => {
    if (onlineManager.isOnline()) await refetch();
  });
  return { refreshing: isRefetchingByUser, onRefresh: refetchByUser };
}
