import { onLeave } from "../../system/appState";
import { buildValue } from "../../system/buildConfig";

type Options = {
  method?: "GET" | "POST" | "PUT" | "DELETE";
  /** Sent as a form, or as JSON. */
  form?: Record<string, string>;
  json?: unknown;
  /** For messages that nobody waits for: they leave the start alone, and outlive the page. */
  keepalive?: boolean;
};

const USUAL_LIMIT = 15_000;
/** Milliseconds that the start of the app has the processor and the network to itself. */
const START = 2000;

/** What nobody waits for is sent from then on, or when the reader leaves before. */
const startIsOver = new Promise<void>((resolve) => {
  setTimeout(resolve, START);
  onLeave(resolve);
});

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** A browser adds the content type of a form by itself; Expo's `fetch` on Android does not. */
function encodeBody({ form, json }: Options) {
  const typed = (type: string, body: string) => ({ headers: { "Content-Type": type }, body });
  if (form) return typed("application/x-www-form-urlencoded", String(new URLSearchParams(form)));
  return json === undefined ? undefined : typed("application/json", JSON.stringify(json));
}

/** An answer that refuses the request. */
export class RefusedError extends Error {
  constructor(
    readonly status: number,
    address: string,
    /** The answer's JSON, when it is any. */
    readonly answer?: unknown,
  ) {
    super(`${address} answered ${status}`);
  }
}

/**
 * The plain request of the facilities that speak to a service themselves. It carries no token of
 * the app and ends after the build's time limit. Gives the answer's JSON, or nothing.
 */
export async function request(address: string, options: Options = {}): Promise<unknown> {
  const { method = "GET", keepalive } = options;
  if (keepalive) await startIsOver;
  const end = new AbortController();
  const limit = Number(buildValue("REQUEST_TIMEOUT")) || USUAL_LIMIT;
  const timer = setTimeout(() => end.abort(), limit);
  try {
    const answer = await fetch(address, {
      method,
      keepalive,
      signal: end.signal,
      ...encodeBody(options),
    });
    const text = await answer.text();
    if (!answer.ok) throw new RefusedError(answer.status, address, parse(text));
    return text ? JSON.parse(text) : undefined;
  } finally {
    clearTimeout(timer);
  }
}
