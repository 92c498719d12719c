import type { ApiRequest } from "../config/buildRequest";

export const withToken = (
  request: ApiRequest,
  { accessToken }: { accessToken: string },
): ApiRequest => ({
  ...request,
  headers: { ...request.headers, Authorization: `Bearer ${accessToken}` },
});
