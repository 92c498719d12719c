import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { PERSONALIZED_NEWS } from "@/content/model/queryKeys";
import { type ApiResponse, isRefused } from "@/core/request/sendRequest";
import { within } from "@/core/within";
import { readUrn } from "../model/readUrn";

/** The longest wait in milliseconds for each refetch after a portfolio change. */
const PATIENCE = 1500;
/** The milliseconds after a failed change at which its queries are refetched once more. */
const REFETCHES_AFTER = [15_000, 45_000];

/**
 * Returns a function that sends a portfolio change once, refetches the given queries in order and
 * resolves with the URN of the saved item.
 *
 *     const urn = await sendChange(() => http.post(url, body), portfolioKeys.list);
 */
export function useSendChange() {
  const client = useQueryClient();

  async function refresh(keys: QueryKey[]): Promise<void> {
    for (const queryKey of keys) {
      // Requests in flight are cancelled, because they would return data from before the portfolio
      // change.
      await client.cancelQueries({ queryKey });
      // A slow or failed refetch must not block the remaining refetches or keep the reader waiting.
      await within(PATIENCE, client.invalidateQueries({ queryKey })).catch(() => undefined);
    }
    client.invalidateQueries({ queryKey: PERSONALIZED_NEWS });
  }

  return async (send: () => Promise<ApiResponse>, ...keys: QueryKey[]) => {
    try {
      const urn = readUrn((await send()).data);
      await refresh(keys);
      return urn;
    } catch (error) {
      // The server may have saved the change despite the error, so the data is refetched in the
      // background. Unless it has refused the change, it may also save it only later.
      refresh(keys);
      if (!isRefused(error))
        for (const pause of REFETCHES_AFTER) setTimeout(() => refresh(keys), pause);
      throw error;
    }
  };
}
