import { getAppState, onAppStateChange } from "../appState";
import { request } from "../request";

export type TrackerContext = { schema: string; data: Record<string, unknown> };

type Settings = {
  /** Where events are posted to. */
  endpoint: string;
  appId: string;
  userId?: string;
  domainUserId: string;
  /** In device pixels. */
  screenResolution: [width: number, height: number];
  /** In layout units. */
  screenViewport: [width: number, height: number];
};

export type Tracker = {
  setUserId(userId: string): Promise<void>;
  trackScreenViewEvent(
    event: { name?: string; type?: string; transitionType?: string },
    contexts: TrackerContext[],
  ): Promise<void>;
  trackStructuredEvent(
    event: { category: string; action: string; label?: string; property?: string },
    contexts: TrackerContext[],
  ): Promise<void>;
  trackSelfDescribingEvent(
    event: { schema: string; data: object },
    contexts: TrackerContext[],
  ): Promise<void>;
};

/** After so long in the background the next event opens a new session. */
const SESSION_PAUSE = 30 * 60 * 1000;

const newId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

function startSession() {
  let id = newId();
  let index = 0;
  let pausedAt: number | undefined;
  return {
    pause(): void {
      pausedAt = Date.now();
    },
    resume(): void {
      if (pausedAt && Date.now() - pausedAt > SESSION_PAUSE) {
        id = newId();
        index = 0;
      }
      pausedAt = undefined;
    },
    next() {
      index += 1;
      return { id, index };
    },
  };
}

/**
 * Posts every event as one record, with the session it belongs to, and reports by itself when the
 * app comes and goes. Its promises never fail: a lost event is no concern of the app's.
 */
export function createTracker(namespace: string, settings: Settings): Tracker {
  const { endpoint, userId: firstUserId, ...subject } = settings;
  const session = startSession();
  let userId = firstUserId;

  async function send(event: string, details: object, contexts: TrackerContext[] = []) {
    const json = {
      event,
      ...details,
      contexts,
      namespace,
      ...subject,
      userId,
      session: session.next(),
      at: new Date().toISOString(),
    };
    await request(endpoint, { method: "POST", keepalive: true, json }).catch(() => undefined);
  }

  let wasActive = getAppState() === "active";
  onAppStateChange((state) => {
    // "inactive" is a moment in between.
    const isActive = state === "active";
    if (state === "inactive" || isActive === wasActive) return;
    wasActive = isActive;
    if (isActive) session.resume();
    else session.pause();
    void send(isActive ? "foreground" : "background", {});
  });

  return {
    async setUserId(given) {
      userId = given;
    },
    trackScreenViewEvent: (event, contexts) => send("screenView", event, contexts),
    trackStructuredEvent: (event, contexts) => send("structured", event, contexts),
    trackSelfDescribingEvent: (event, contexts) => send("selfDescribing", event, contexts),
  };
}
