import { keyValueStore } from "../../storage/keyValueStore";
import { onReachabilityChange } from "../../system/reachability";
import { RefusedError, request } from "../request";

/** The collector takes events with the same id for one; `at` is when it happened, in ISO 8601. */
export type Outgoing = { id: string; at: string; [detail: string]: unknown };

const KEY = "corvane_events";
/** A page that closes may send 64 kB more. */
const MOST_AT_ONCE = 20;
/** Days of reading without a network; then the oldest go. */
const MOST_KEPT = 1000;
/** The collector has read the events and will never take them. */
const UNFIT = [400, 413, 422];

function readStored(text: string | undefined): Outgoing[] {
  try {
    const stored: unknown = JSON.parse(text ?? "[]");
    return Array.isArray(stored) ? stored.filter((event) => event?.id && event.at) : [];
  } catch {
    return [];
  }
}

/** Keeps events until the collector has them, also while the app is closed, and in their order. */
export function createOutbox(endpoint: string): { add(event: Outgoing): void } {
  let queue: Outgoing[] = [];
  /** The ids of this run that may be stored; what else is stored belongs to another tab. */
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

  /** Whether the events are done with. */
  async function deliver(events: Outgoing[]): Promise<boolean> {
    try {
      await request(endpoint, { method: "POST", keepalive: true, json: events });
      return true;
    } catch (error) {
      if (error instanceof RefusedError) return UNFIT.includes(error.status);
      // Taken, with an answer that is no JSON.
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
      // One that took its time to be described stands where it happened.
      const next = queue.findIndex(({ at }) => at > event.at);
      queue.splice(next < 0 ? queue.length : next, 0, event);
      queue = queue.slice(-MOST_KEPT);
      // At once: nobody knows how long the way to the collector takes, nor the app's life.
      void store();
      void sendAll();
    },
  };
}
