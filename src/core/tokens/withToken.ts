import type { ApiRequest } from "../config/buildRequest";

export const withToken = (
  request: ApiRequest,
  { accessToken }: { accessToken: string },
): ApiRequest => ({
  ...request,
  headers: { ...request.headers, Authorization: `Bearer ${accessToken}` },
});

/** Prepares a request whose token was refused for its repetition with a new one. */
export const withNewToken = (request: ApiRequest, token: { accessToken: string }): ApiRequest => ({
  ...withToken(request, token),
  hasNewToken: true,
});
