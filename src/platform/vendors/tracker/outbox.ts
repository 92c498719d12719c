import { inOneTab } from "../../browser/tabs";
import { keyValueStore } from "../../storage/keyValueStore";
import { getAppState } from "../../system/appState";
import { onReachabilityChange } from "../../system/reachability";
import { RefusedError, request } from "../request";

/** The analytics server deduplicates events by `id`; `at` is the event time in ISO 8601. */
export type Outgoing = { id: string; at: string; [detail: string]: unknown };

const KEY = "corvane_events";
/** Events are sent in small batches, because a browser lets a closing page send only 64 kB. */
const MOST_AT_ONCE = 20;
/**
 * The analytics queue can hold the events of days of offline reading; beyond this limit the oldest
 * events are dropped.
 */
const MOST_KEPT = 1000;
/**
 * The analytics server refuses events permanently with these HTTP statuses, so they are not resent.
 */
const UNFIT = [400, 413, 422];

function readStored(text: string | undefined): Outgoing[] {
  try {
    const stored: unknown = JSON.parse(text ?? "[]");
    return Array.isArray(stored) ? stored.filter((event) => event?.id && event.at) : [];
  } catch {
    return [];
  }
}

/**
 * Stores analytics events until the analytics server has received them. All browser tabs share one
 * queue, and one tab at a time sends what is in it, so that no event is sent twice.
 */
export function createOutbox(endpoint: string): { add(event: Outgoing): Promise<void> } {
  const change = (edit: (queue: Outgoing[]) => Outgoing[]) =>
    keyValueStore.update(KEY, (text) => JSON.stringify(edit(readStored(text)).slice(-MOST_KEPT)));

  // Analytics events can be queued out of order, so they are sorted by their timestamp.
  const store = (event: Outgoing) =>
    change((queue) => [...queue, event].sort((one, other) => (one.at < other.at ? -1 : 1)));

  /** Sends analytics events and returns whether they can be removed from the queue. */
  async function deliver(events: Outgoing[]): Promise<boolean> {
    try {
      await request(endpoint, { method: "POST", keepalive: true, json: events });
      return true;
    } catch (error) {
      if (error instanceof RefusedError) return UNFIT.includes(error.status);
      // A SyntaxError means that the analytics server accepted the events but did not respond with
      // JSON.
      return error instanceof SyntaxError;
    }
  }

  let isSending = false;
  /** Whether an event was stored since the queue was last read. */
  let hasNews = false;

  async function sendQueue(): Promise<void> {
    try {
      for (;;) {
        hasNews = false;
        const events = readStored(await keyValueStore.get(KEY)).slice(0, MOST_AT_ONCE);
        const isOver = events.length ? !(await deliver(events)) : !hasNews;
        if (isOver) return;
        const sent = new Set(events.map(({ id }) => id));
        await change((queue) => queue.filter(({ id }) => !sent.has(id)));
      }
    } finally {
      isSending = false;
    }
  }

  function sendAll(): void {
    hasNews = true;
    if (isSending) return;
    isSending = true;
    inOneTab(KEY, sendQueue).catch(() => undefined);
  }

  onReachabilityChange((isConnected) => {
    if (isConnected) sendAll();
  });

  return {
    async add(event) {
      // An event is stored first, because the app may close before it is delivered. A page that is
      // closing has no time for that, and neither has a browser that blocks its storage.
      const isStored =
        getAppState() === "active" &&
        (await store(event).then(
          () => true,
          () => false,
        ));
      if (!isStored && !(await deliver([event]))) await store(event).catch(() => undefined);
      sendAll();
    },
  };
}
