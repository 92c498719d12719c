import {
  type FetchQueryOptions,
  focusManager,
  onlineManager,
  type Query,
} from "@tanstack/react-query";
import { RequestError } from "../request/sendRequest";
import { queryClient } from "./queryClient";

/** Milliseconds between two attempts at what has failed. */
const PAUSE = 30_000;

/** Calls back now and then, as long as the reader looks and there is a network. */
export function onRetryTime(callback: () => void): () => void {
  const timer = setInterval(() => {
    if (focusManager.isFocused() && onlineManager.isOnline()) callback();
  }, PAUSE);
  return () => clearInterval(timer);
}

/** A service that refuses will do so again. */
const isRefused = (error: unknown) =>
  error instanceof RequestError && error.response !== undefined && error.response.status < 500;

const hasFailed = ({ state }: Query) =>
  state.status === "error" && state.fetchStatus === "idle" && !isRefused(state.error);

/** How many pages a list had, and the one that failed to follow them. */
function countPages({ state }: Query): number {
  const held = (state.data as { pages?: unknown[] } | undefined)?.pages?.length ?? 0;
  return Math.max(1, held + (state.fetchMeta?.fetchMore ? 1 : 0));
}

/** The screens would tell that the query itself is at it: another one brings the answer. */
async function retry(query: Query): Promise<void> {
  const { error } = query.state;
  const queryKey = [...query.queryKey, "again"];
  try {
    const data = await queryClient.fetchQuery({
      ...query.options,
      queryKey,
      queryHash: undefined,
      retry: false,
      pages: countPages(query),
    } as FetchQueryOptions);
    // The reader may have asked as well, or have become another one.
    if (query.state.error === error && query.state.fetchStatus === "idle") query.setData(data);
  } finally {
    queryClient.removeQueries({ queryKey, exact: true });
  }
}

/** Asks again for what the screens have failed to get. They change only when it has come. */
export const retryFailures = () =>
  onRetryTime(() => {
    const failed = queryClient.getQueryCache().findAll({ type: "active", predicate: hasFailed });
    for (const query of failed) retry(query).catch(() => undefined);
  });
