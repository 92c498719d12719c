import { getAppState, onAppStateChange } from "../../system/appState";
import { createOutbox } from "./outbox";

export type TrackerContext = { schema: string; data: Record<string, unknown> };

type Settings = {
  /** The URL to which analytics events are posted. */
  endpoint: string;
  appId: string;
  /** The app's version and build number, which are sent with every analytics event. */
  application: { version: string; build: string };
  userId?: string;
  domainUserId: string;
  /** The screen size in physical pixels. */
  screenResolution: [width: number, height: number];
  /** The viewport size in layout points. */
  screenViewport: [width: number, height: number];
};

/**
 * Queues analytics events and sends them when possible. `at` is the time at which an event
 * happened; the event may be queued later, because collecting its data takes time.
 */
export type Tracker = {
  setUserId(userId: string): void;
  trackScreenViewEvent(
    event: { name?: string; type?: string; transitionType?: string },
    contexts: TrackerContext[],
    at: Date,
  ): void;
  trackStructuredEvent(
    event: { category: string; action: string; label?: string; property?: string },
    contexts: TrackerContext[],
    at: Date,
  ): void;
  trackSelfDescribingEvent(
    event: { schema: string; data: object },
    contexts: TrackerContext[],
    at: Date,
  ): void;
};

/** After this many milliseconds in the background, the next event starts a new session. */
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
 * Creates an analytics tracker that adds the session to every event and reports when the app moves
 * to the foreground or background.
 */
export function createTracker(namespace: string, settings: Settings): Tracker {
  const { endpoint, userId: firstUserId, ...subject } = settings;
  const outbox = createOutbox(endpoint);
  const session = startSession();
  let userId = firstUserId;

  const send = (event: string, details: object, contexts: TrackerContext[], at: Date) =>
    outbox.add({
      id: newId(),
      event,
      ...details,
      contexts,
      namespace,
      ...subject,
      userId,
      session: session.next(),
      at: at.toISOString(),
    });

  let wasActive = getAppState() === "active";
  onAppStateChange((state) => {
    // React Native's "inactive" app state is only a brief transition, so analytics ignores it.
    const isActive = state === "active";
    if (state === "inactive" || isActive === wasActive) return;
    wasActive = isActive;
    if (isActive) session.resume();
    else session.pause();
    send(isActive ? "foreground" : "background", {}, [], new Date());
  });

  return {
    setUserId(given) {
      userId = given;
    },
    trackScreenViewEvent: (...event) => send("screenView", ...event),
    trackStructuredEvent: (...event) => send("structured", ...event),
    trackSelfDescribingEvent: (...event) => send("selfDescribing", ...event),
  };
}
