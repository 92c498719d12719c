import { useState } from "react";
import { sendAnyway } from "@/core/http/network";

/** Tracks a refresh that the reader started, separately from background refetches. */
export function useRefreshByUser(refetch: () => Promise<unknown>) {
  const [isRefetchingByUser, setRefetching] = useState(false);
  const refetchByUser = () => {
    setRefetching(true);
    return sendAnyway(refetch).finally(() => setRefetching(false));
  };
  return { isRefetchingByUser, refetchByUser };
}
