import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { PERSONALIZED_NEWS } from "@/content/model/queryKeys";
import type { ApiResponse } from "@/core/request/sendRequest";
import { within } from "@/core/within";
import { readUrn } from "../model/readUrn";

/** Milliseconds for which a recorded change, and the next list, wait until a list shows it. */
const PATIENCE = 1500;

/**
 * For every change of a portfolio: sends it once, then asks anew for what shows it, one list after
 * the other, and gives the URN of what was saved.
 *
 *     const urn = await sendChange(() => http.post(url, body), portfolioKeys.list);
 */
export function useSendChange() {
  const client = useQueryClient();

  async function refresh(keys: QueryKey[]): Promise<void> {
    for (const queryKey of keys) {
      // An answer that was on its way does not know of the change.
      await client.cancelQueries({ queryKey });
      // One that takes longer, or fails, arrives later: it holds up neither the others nor the reader.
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
      // Without an answer it may have been recorded all the same; the reader is not kept waiting.
      refresh(keys);
      throw error;
    }
  };
}
