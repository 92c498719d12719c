import { onlineManager } from "@tanstack/react-query";
import { useState } from "react";

/** Tracks a refresh that the reader started, separately from background refetches. */
export function useRefreshByUser(refetch: () => Promise<unknown>) {
  const [isRefetchingByUser, setRefetching] = useState(false);
  const refetchByUser = () => {
    setRefetching(true);
    // The refetch is skipped while offline. TanStack Query would pause it until the network
    // returns, and the pull-to-refresh spinner would keep turning all that time.
    const refreshed = onlineManager.isOnline() ? refetch() : Promise.resolve();
    return refreshed.finally(() => setRefetching(false));
  };
  return { isRefetchingByUser, refetchByUser };
}
