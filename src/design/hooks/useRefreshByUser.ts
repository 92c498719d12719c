import { useState } from "react";

/** Tells the reader's own refresh from the ones that happen in the background. */
export function useRefreshByUser(refetch: () => Promise<unknown>) {
  const [isRefetchingByUser, setRefetching] = useState(false);
  const refetchByUser = () => {
    setRefetching(true);
    return refetch().finally(() => setRefetching(false));
  };
  return { isRefetchingByUser, refetchByUser };
}
