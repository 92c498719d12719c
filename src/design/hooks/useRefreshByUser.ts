import { onlineManager } from "@tanstack/react-query";
import { useState } from "react";

/** Tells the reader's own refresh from the ones that happen in the background. */
export function useRefreshByUser(refetch: () => Promise<unknown>) {
  const [isRefetchingByUser, setRefetching] = useState(false);
  const refetchByUser = () => {
    setRefetching(true);
    // Without a network a refetch waits for it, and the spinner would turn all that time.
    const refreshed = onlineManager.isOnline() ? refetch() : Promise.resolve();
    return refreshed.finally(() => setRefetching(false));
  };
  return { isRefetchingByUser, refetchByUser };
}
