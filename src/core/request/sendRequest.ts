import { onNetworkLoss } from "@/platform/system/reachability/onNetworkLoss";
import { beginChange } from "@/platform/vendors/identityProvider/changesUnderWay";
import type { ApiRequest } from "../config/buildRequest";

export type ApiResponse<Data = unknown> = {
  readonly status: number;
  readonly headers: Readonly<Record<string, string>>;
  /** The parsed JSON, the plain text if the body is not JSON, or undefined for an empty body. */
  readonly data: Data;
};

const TIMEOUT = "TIMEOUT";

/** The error of a failed request. It has a `response` only if the server responded. */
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

/** Whether the request got no response at all, which is treated as being offline. */
export const isUnanswered = (error: unknown): boolean =>
  error instanceof RequestError && !error.response;

/** Whether the server refused the request with a 4xx status, so that a retry would fail too. */
export const isRefused = (error: unknown): boolean =>
  error instanceof RequestError && Math.floor((error.response?.status ?? 0) / 100) === 4;

/** Whether the server responded that the resource does not exist (404 or 410). */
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

/** Sends one HTTP request. Throws for a status outside the 2xx range and if no response arrives. */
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
  // A GET is aborted when the network is lost, since it can be repeated. Any other request may
  // already have reached the server, so it keeps waiting for its response.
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
