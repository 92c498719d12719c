import type { Endpoint } from "./endpoints";

type Values = Readonly<Record<string, unknown>>;

/** The request that a worker hands to the request pipeline, which completes it. */
export type ApiRequest = {
  method: string;
  /** Relative until the pipeline puts BASE_URL in front. */
  url: string;
  data?: Record<string, unknown> | string;
  headers?: Record<string, string>;
  /** Milliseconds; 0 means none. */
  timeout?: number;
  /** What the caller's handler wants back, and the action whose status the request keeps. */
  extra?: { action?: { type: string }; [name: string]: unknown };
};

/**
 * The endpoint's path with its values in place, inserted unchanged: a caller that passes text from
 * a reader or a link encodes it first. A name without a value keeps its placeholder.
 */
export function buildEndpointUrl(endpoint: Endpoint, values?: Values): string {
  if (!values) return endpoint.path;
  return (endpoint.params ?? []).reduce((path, name) => {
    const value = values[name];
    const missing = value === undefined || value === null || value === "";
    return missing ? path : path.replace(`:${name}`, () => String(value));
  }, endpoint.path);
}

export function buildEndpointData(endpoint: Endpoint, values?: Values): Record<string, unknown> {
  const names = (endpoint.postParams ?? []).filter((name) => values?.[name]);
  return Object.fromEntries(names.map((name) => [name, values?.[name]]));
}

export function buildRequest(
  endpoint: Endpoint,
  values?: Values,
  action?: { type: string },
  extra?: Values,
): ApiRequest {
  const request = { method: endpoint.method, url: buildEndpointUrl(endpoint, values) };
  return action ? { ...request, extra: { ...extra, action } } : request;
}

export function buildPostRequest(
  endpoint: Endpoint,
  values?: Values,
  bodyValues?: Values,
  action?: { type: string },
): ApiRequest {
  return {
    ...buildRequest(endpoint, values, action),
    data: buildEndpointData(endpoint, bodyValues),
  };
}
