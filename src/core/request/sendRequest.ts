import { onNetworkLoss } from "@/platform/system/reachability/onNetworkLoss";
import { beginChange } from "@/platform/vendors/identityProvider/changesUnderWay";
import type { ApiRequest } from "../config/buildRequest";

export type ApiResponse<Data = unknown> = {
  readonly status: number;
  readonly headers: Readonly<Record<string, string>>;
  /** The decoded JSON, the plain text when it is none, undefined for an empty body. */
  readonly data: Data;
};

const TIMEOUT = "TIMEOUT";

/** Carries a response only when the server answered. */
export class RequestError extends Error {
  constructor(
    message: string,
    readonly response?: ApiResponse,
    readonly code?: string,
  ) {
    super(message);
    this.name = "RequestError";
  }
}

export const isUnauthorised = (error: unknown): boolean =>
  error instanceof RequestError && error.response?.status === 401;

/** Only no answer at all means that there is no network. */
export const isUnanswered = (error: unknown): boolean =>
  error instanceof RequestError && !error.response;

/** The server has turned the request down, and would do so again. */
export const isRefused = (error: unknown): boolean =>
  error instanceof RequestError && Math.floor((error.response?.status ?? 0) / 100) === 4;

/** The server knows nothing of the kind. */
export const isMissing = (error: unknown): boolean =>
  error instanceof RequestError && [404, 410].includes(error.response?.status ?? 0);

export const isTimeout = (error: unknown): boolean =>
  error instanceof RequestError && error.code === TIMEOUT;

function decode(body: string): unknown {
  if (!body) return undefined;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

/** One HTTP call. Fails for an answer outside the 2xx range and when no answer came. */
export async function sendRequest<Data = unknown>(request: ApiRequest): Promise<ApiResponse<Data>> {
  const { method, url, data, headers, timeout } = request;
  const isRecord = typeof data === "object";
  const end = new AbortController();
  let isLate = false;
  const giveUp = () => {
    isLate = true;
    end.abort();
  };
  const timer = timeout ? setTimeout(giveUp, timeout) : undefined;
  // What is only read fails together with the network, and can be asked for again when that is
  // back. What changes something may have arrived: it goes on waiting for its answer.
  const finish = method === "GET" ? onNetworkLoss(() => end.abort()) : beginChange();
  let response: ApiResponse;
  try {
    const answer = await fetch(url, {
      method,
      headers: isRecord ? { "Content-Type": "application/json", ...headers } : headers,
      body: isRecord ? JSON.stringify(data) : data,
      signal: end.signal,
    });
    response = {
      status: answer.status,
      headers: Object.fromEntries(answer.headers.entries()),
      data: decode(await answer.text()),
    };
  } catch {
    throw isLate
      ? new RequestError(`No answer within ${timeout} ms`, undefined, TIMEOUT)
      : new RequestError("No answer from the server", undefined, "NETWORK");
  } finally {
    clearTimeout(timer);
    finish();
  }
  if (response.status < 200 || response.status > 299) {
    throw new RequestError(`The server answered with status ${response.status}`, response);
  }
  return response as ApiResponse<Data>;
}
