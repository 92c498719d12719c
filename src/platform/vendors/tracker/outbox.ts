import { keyValueStore } from "../../storage/keyValueStore";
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
 * Stores analytics events in order, across restarts, until the analytics server has received them.
 */
export function createOutbox(endpoint: string): { add(event: Outgoing): void } {
  let queue: Outgoing[] = [];
  /**
   * The ids of the analytics events that this browser tab is responsible for sending. The storage
   * is shared, so it can also hold other tabs' events.
   */
  let own = new Set<string>();
  let isSending = false;

  async function load(): Promise<void> {
    const text = await keyValueStore.get(KEY).catch(() => undefined);
    const earlier = readStored(text).filter(({ id }) => !own.has(id));
    for (const { id } of earlier) own.add(id);
    queue = [...earlier, ...queue];
  }
  const loaded = load();

  const store = () =>
    keyValueStore
      .update(KEY, (text) => {
        const others = readStored(text).filter(({ id }) => !own.has(id));
        own = new Set(queue.map(({ id }) => id));
        return JSON.stringify([...others, ...queue].slice(-MOST_KEPT));
      })
      .catch(() => undefined);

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

  async function sendAll(): Promise<void> {
    if (isSending) return;
    isSending = true;
    await loaded;
    while (queue.length) {
      const events = queue.slice(0, MOST_AT_ONCE);
      if (!(await deliver(events))) break;
      queue = queue.filter((event) => !events.includes(event));
      void store();
    }
    isSending = false;
  }

  onReachabilityChange(({ internetReachable }) => {
    if (internetReachable) void sendAll();
  });

  return {
    add(event) {
      own.add(event.id);
      // Analytics events can be queued out of order, so each is inserted according to its
      // timestamp.
      const next = queue.findIndex(({ at }) => at > event.at);
      queue.splice(next < 0 ? queue.length : next, 0, event);
      queue = queue.slice(-MOST_KEPT);
      // An analytics event is stored immediately, because the app may close before it is delivered.
      void store();
      void sendAll();
    },
  };
}
