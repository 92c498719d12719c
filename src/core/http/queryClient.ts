import { type DehydratedState, dehydrate, hydrate, QueryClient } from "@tanstack/react-query";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { identityProvider } from "@/platform/vendors/identityProvider";
import { getAppVersion } from "../config/buildConfig";
import { isMissing, isTimeout } from "../request/sendRequest";

const KEY = "REACT_QUERY_OFFLINE_CACHE";
/** Milliseconds between two writes. */
const WRITE_PAUSE = 1000;
/** Milliseconds for which a list is kept after it was fetched, whether its screen is opened or not. */
const LONGEST_AGE = 7 * 24 * 60 * 60 * 1000;
const START = Date.now();
const RETRIES = 3;

/** Who has waited out a whole request, or asks for what does not exist, is told without more ado. */
export const isWorthRetry = (failures: number, error: unknown): boolean =>
  failures < RETRIES && !isTimeout(error) && !isMissing(error);

/**
 * The cache of all lists that screens read from the server. The screens refresh them, and
 * `useRecovery` repeats what has failed.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      refetchOnWindowFocus: false,
      gcTime: LONGEST_AGE,
      retry: isWorthRetry,
    },
    // What a reader changes is sent now or fails now: never later, when nobody expects it any more.
    mutations: { networkMode: "always" },
  },
});

type StoredList = DehydratedState["queries"][number];
/** Another version of the app may expect other records. */
type Stored = { version: string; lists: StoredList[] };
let timer: ReturnType<typeof setTimeout> | undefined;

/** All lists that were ever read, without the failures since: the next run shows them again. */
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
    // Once the reader has logged out in another tab, nothing of theirs is stored by this one.
    if (!(await identityProvider.isLoginStored())) return;
    const stored: Stored = { version: getAppVersion(), lists: copyLists() };
    await keyValueStore.set(KEY, JSON.stringify(stored));
  } catch {
    // The next change writes again.
  }
}

/**
 * A list with `meta.lifetime`, in milliseconds, is kept for that long, also across updates of the
 * app. That is for lists which lead to something that the reader has downloaded.
 */
function restoreList(list: StoredList, isSameVersion: boolean): void {
  try {
    const { dataUpdatedAt } = list.state;
    const lifetime = list.meta?.lifetime as number | undefined;
    if (!lifetime && !isSameVersion) return;
    if (START - dataUpdatedAt >= (lifetime ?? LONGEST_AGE)) return;
    // A clock that was ahead must not make a list look fresh.
    const state = { ...list.state, dataUpdatedAt: Math.min(dataUpdatedAt, START) };
    const defaultOptions = lifetime ? { queries: { gcTime: Number.POSITIVE_INFINITY } } : {};
    hydrate(queryClient, { mutations: [], queries: [{ ...list, state }] }, { defaultOptions });
  } catch (error) {
    console.warn("A stored list is damaged and was left out:", error);
  }
}

/** Brings back the last run's lists and from now on keeps a copy for the next run. */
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

/** Whether a list that was fetched at this time comes from an earlier run of the app. */
export const isOfEarlierRun = (updatedAt: number): boolean => updatedAt <= START;

/** Every text in the lists that are kept, among them the URNs of all that they show. */
export function getListedTexts(): Set<string> {
  const texts = new Set<string>();
  JSON.stringify(queryClient.getQueriesData({}), (_name, value) => {
    if (typeof value === "string") texts.add(value);
    return value;
  });
  return texts;
}

/** Asks anew for the lists of screens that are gone; one of them may be what a screen failed on. */
export function refetchUnseenLists(): Promise<void> {
  return queryClient.refetchQueries({
    type: "inactive",
    // Those that no screen of this run has read don't know how.
    predicate: ({ options }) => Boolean(options.queryFn),
  });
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
