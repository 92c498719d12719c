import { onlineManager } from "@tanstack/react-query";
import { useState } from "react";

/** Tracks a refresh that the reader started, separately from background refetches. */
export function useRefreshByUser(refetch: () => Promise<unknown>) {
  const [isRefetchingByUser, setRefetching] = useState(false);
  const refetchByUser = () => {
    setRefetching(true);
    // TanStack Query pauses a refetch while offline, which would keep the spinner turning.
    const refreshed = onlineManager.isOnline() ? refetch() : Promise.resolve();
    return refreshed.finally(() => setRefetching(false));
  };
  return { isRefetchingByUser, refetchByUser };
}
