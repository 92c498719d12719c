import { buildValue } from "../buildConfig";

type Options = {
  method?: "GET" | "POST" | "PUT" | "DELETE";
  /** Sent as a form, or as JSON. */
  form?: Record<string, string>;
  json?: unknown;
  /** Lets the request outlive the page. */
  keepalive?: boolean;
};

const USUAL_LIMIT = 15_000;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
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
  const { method = "GET", form, json, keepalive } = options;
  const end = new AbortController();
  const limit = Number(buildValue("REQUEST_TIMEOUT")) || USUAL_LIMIT;
  const timer = setTimeout(() => end.abort(), limit);
  try {
    const answer = await fetch(address, {
      method,
      keepalive,
      signal: end.signal,
      headers: json === undefined ? undefined : { "Content-Type": "application/json" },
      body: form
        ? new URLSearchParams(form)
        : json === undefined
          ? undefined
          : JSON.stringify(json),
    });
    const text = await answer.text();
    if (!answer.ok) throw new RefusedError(answer.status, address, parse(text));
    return text ? JSON.parse(text) : undefined;
  } finally {
    clearTimeout(timer);
  }
}
