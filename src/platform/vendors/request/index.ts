import { onLeave } from "../../system/appState";
import { buildValue } from "../../system/buildConfig";
import { fetchWithoutCookies } from "../../system/http";

type Options = {
  method?: "GET" | "POST" | "PUT" | "DELETE";
  /** The request body is either `form` or `json`. */
  form?: Record<string, string>;
  json?: unknown;
  /**
   * Marks a background request. It is sent only after the app has started up, and the browser
   * completes it even if the tab closes.
   */
  keepalive?: boolean;
};

const USUAL_LIMIT = 15_000;
/** Returns the milliseconds after which a request without a response is given up. */
export const getRequestLimit = () => Number(buildValue("REQUEST_TIMEOUT")) || USUAL_LIMIT;

/** Background requests are held back for this many milliseconds after the app starts. */
const START = 2000;

/**
 * Resolves when background requests may be sent: after start-up, or earlier if the app goes to the
 * background or is about to close.
 */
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

/** The error that is thrown when the server responds with an error status. */
export class RefusedError extends Error {
  constructor(
    readonly status: number,
    address: string,
    /** The response body, if it is JSON. */
    readonly answer?: unknown,
  ) {
    super(`${address} answered ${status}`);
  }
}

/**
 * Sends a request to a vendor service, without the app's tokens and with the build's timeout.
 * Returns the JSON body of the response. Only a GET must have one.
 */
export async function request(address: string, options: Options = {}): Promise<unknown> {
  const { method = "GET", keepalive } = options;
  if (keepalive) await startIsOver;
  const end = new AbortController();
  const timer = setTimeout(() => end.abort(), getRequestLimit());
  try {
    const answer = await fetchWithoutCookies(address, {
      method,
      keepalive,
      signal: end.signal,
      ...encodeBody(options),
    });
    const text = await answer.text();
    if (!answer.ok) throw new RefusedError(answer.status, address, parse(text));
    if (!text && method === "GET") throw new Error(`${address} answered nothing`);
    return text ? JSON.parse(text) : undefined;
  } finally {
    clearTimeout(timer);
  }
}
