import { focusManager, onlineManager, type Query } from "@tanstack/react-query";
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

async function retry(query: Query): Promise<void> {
  if (query.state.data !== undefined) {
    await query.fetch();
    return;
  }
  // A query without data would begin anew, and its screen show a loader in place of the failure.
  const queryKey = [...query.queryKey, "again"];
  const unseen = { ...query.options, queryKey, queryHash: undefined, retry: false };
  try {
    const data = await queryClient.fetchQuery(unseen);
    if (query.state.status === "error") query.setData(data);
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
