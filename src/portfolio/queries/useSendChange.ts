import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import type { ApiResponse } from "@/core/request/sendRequest";
import { within } from "@/core/within";

/** Milliseconds for which a recorded change waits until the lists show it. */
const PATIENCE = 5000;

/**
 * For every change of a portfolio: sends it once, then asks anew for what shows it, one list after
 * the other, and gives the server's answer.
 *
 *     const { urn } = await sendChange(() => http.post(url, body), portfolioKeys.list);
 */
export function useSendChange() {
  const client = useQueryClient();

  async function refresh(keys: QueryKey[]): Promise<void> {
    for (const queryKey of keys) {
      // An answer that was on its way does not know of the change.
      await client.cancelQueries({ queryKey });
      await client.invalidateQueries({ queryKey });
    }
  }

  return async <Data>(send: () => Promise<ApiResponse<Data>>, ...keys: QueryKey[]) => {
    try {
      const { data } = await send();
      // Lists that take longer, or fail, arrive later: the change itself is safe.
      await within(PATIENCE, refresh(keys)).catch(() => undefined);
      return data;
    } catch (error) {
      // Without an answer it may have been recorded all the same; the reader is not kept waiting.
      refresh(keys);
      throw error;
    }
  };
}
