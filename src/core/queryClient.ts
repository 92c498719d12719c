import { type DehydratedState, dehydrate, hydrate, QueryClient } from "@tanstack/react-query";
import { keyValueStore } from "@/platform/keyValueStore";

const KEY = "REACT_QUERY_OFFLINE_CACHE";
/** Milliseconds between two writes, and the age at which a stored cache is of no use any more. */
const WRITE_PAUSE = 1000;
const LONGEST_AGE = 24 * 60 * 60 * 1000;

/**
 * The cache of all lists that screens read from the server. Coming back to the app refreshes what
 * the screens ask for themselves, in the browser as on a device.
 */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { refetchOnWindowFocus: false } },
});

type Stored = { at: number; cache: unknown };
let timer: ReturnType<typeof setTimeout> | undefined;

/** All lists that were ever read, without the failures since: the next run shows them again. */
function copyLists(): DehydratedState {
  const { mutations, queries } = dehydrate(queryClient, {
    shouldDehydrateQuery: ({ state }) => state.data !== undefined,
  });
  const readable = { status: "success", error: null, fetchFailureReason: null } as const;
  return {
    mutations,
    queries: queries.map((query) => ({ ...query, state: { ...query.state, ...readable } })),
  };
}

function write(): void {
  timer = undefined;
  const stored: Stored = { at: Date.now(), cache: copyLists() };
  // The next change writes again.
  keyValueStore.set(KEY, JSON.stringify(stored)).catch(() => undefined);
}

/** Brings back the last run's lists and from now on keeps a copy for the next run. */
export async function restoreQueries(): Promise<void> {
  try {
    const text = await keyValueStore.get(KEY);
    const { at, cache }: Partial<Stored> = text ? JSON.parse(text) : {};
    if (at && Date.now() - at < LONGEST_AGE) hydrate(queryClient, cache as DehydratedState);
  } finally {
    queryClient.getQueryCache().subscribe(({ type }) => {
      if (type === "added" || type === "removed" || type === "updated")
        timer ??= setTimeout(write, WRITE_PAUSE);
    });
  }
}

/** Forgets every list, in memory and on disk; those on screen are asked for anew. */
export async function forgetQueries(): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  queryClient.getMutationCache().clear();
  queryClient.removeQueries({ type: "inactive" });
  // Not awaited: the new answers may take their time.
  queryClient.resetQueries().catch(() => undefined);
  await keyValueStore.remove(KEY);
}
