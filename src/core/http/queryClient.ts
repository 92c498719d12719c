import { type DehydratedState, dehydrate, hydrate, QueryClient } from "@tanstack/react-query";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { identityProvider } from "@/platform/vendors/identityProvider";
import { getAppVersion } from "../config/buildConfig";
import { isMissing, isTimeout } from "../request/sendRequest";

const KEY = "REACT_QUERY_OFFLINE_CACHE";
/** The minimum time in milliseconds between two writes of the query cache. */
const WRITE_PAUSE = 1000;
/**
 * A fetched list stays in the query cache for this many milliseconds, even if no screen uses it.
 */
const LONGEST_AGE = 7 * 24 * 60 * 60 * 1000;
const START = Date.now();
const RETRIES = 3;

/** Timeouts and requests for missing resources are not retried. */
export const isWorthRetry = (failures: number, error: unknown): boolean =>
  failures < RETRIES && !isTimeout(error) && !isMissing(error);

/**
 * The TanStack Query cache for all lists that screens fetch. Screens refresh their own lists, and
 * `useRecovery` retries failed requests.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      refetchOnWindowFocus: false,
      gcTime: LONGEST_AGE,
      retry: isWorthRetry,
    },
    // A mutation is sent or fails at once; it is never queued until the network returns.
    mutations: { networkMode: "always" },
  },
});

type StoredList = DehydratedState["queries"][number];
/** The persisted query cache. It records the app version, because the data format may change. */
type Stored = { version: string; lists: StoredList[] };
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Returns the cached queries to persist for the next app launch, with the errors of failed
 * refetches removed.
 */
function copyLists(): StoredList[] {
  const { queries } = dehydrate(queryClient, {
    shouldDehydrateMutation: () => false,
    shouldDehydrateQuery: ({ state }) => state.data !== undefined,
  });
  const readable = { status: "success", error: null, fetchFailureReason: null } as const;
  return queries.map((query) => ({ ...query, state: { ...query.state, ...readable } }));
}

async function write(): Promise<void> {
  timer = undefined;
  try {
    // After a logout in another browser tab, this tab must not store the reader's data.
    if (!(await identityProvider.isLoginStored())) return;
    const stored: Stored = { version: getAppVersion(), lists: copyLists() };
    await keyValueStore.set(KEY, JSON.stringify(stored));
  } catch {
    // If writing the query cache fails, the next change to the cache triggers another write.
  }
}

/**
 * Restores one persisted list into the query cache. A list with `meta.lifetime` (milliseconds) is
 * kept that long, even across app updates, so that the reader can still reach their downloads.
 */
function restoreList(list: StoredList, isSameVersion: boolean): void {
  try {
    const { dataUpdatedAt } = list.state;
    const lifetime = list.meta?.lifetime as number | undefined;
    if (!lifetime && !isSameVersion) return;
    if (START - dataUpdatedAt >= (lifetime ?? LONGEST_AGE)) return;
    // A fetch time in the future, caused by a wrong device clock, is reset to the app's start time.
    // Otherwise the list would count as fresh for too long.
    const state = { ...list.state, dataUpdatedAt: Math.min(dataUpdatedAt, START) };
    const defaultOptions = lifetime ? { queries: { gcTime: Number.POSITIVE_INFINITY } } : {};
    hydrate(queryClient, { mutations: [], queries: [{ ...list, state }] }, { defaultOptions });
  } catch (error) {
    console.warn("A stored list is damaged and was left out:", error);
  }
}

/** Restores the query cache of the previous app run, and starts persisting it for the next run. */
export async function restoreQueries(): Promise<void> {
  try {
    const text = await keyValueStore.get(KEY);
    const { version, lists = [] }: Partial<Stored> = text ? JSON.parse(text) : {};
    for (const list of lists) restoreList(list, version === getAppVersion());
  } finally {
    queryClient.getQueryCache().subscribe(({ type }) => {
      if (type === "added" || type === "removed" || type === "updated")
        timer ??= setTimeout(write, WRITE_PAUSE);
    });
  }
}

/** Whether a cached query with this fetch time was fetched during an earlier run of the app. */
export const isOfEarlierRun = (updatedAt: number): boolean => updatedAt <= START;

/** Returns every string in the cached lists, which includes the URNs of all their items. */
export function getListedTexts(): Set<string> {
  const texts = new Set<string>();
  JSON.stringify(queryClient.getQueriesData({}), (_name, value) => {
    if (typeof value === "string") texts.add(value);
    return value;
  });
  return texts;
}

/**
 * Refetches the queries that no mounted screen uses. After a screen has crashed, this replaces any
 * bad cached data that caused the crash.
 */
export function refetchUnseenLists(): Promise<void> {
  return queryClient.refetchQueries({
    type: "inactive",
    // A query that was restored from storage has no query function until a screen uses it, so it
    // cannot be refetched.
    predicate: ({ options }) => Boolean(options.queryFn),
  });
}

/** Clears the query cache in memory and on disk, and refetches the active queries. */
export async function forgetQueries(): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  queryClient.getMutationCache().clear();
  queryClient.removeQueries({ type: "inactive" });
  // `resetQueries` is not awaited, because it refetches the active queries, which may take long.
  queryClient.resetQueries().catch(() => undefined);
  await keyValueStore.remove(KEY);
}
