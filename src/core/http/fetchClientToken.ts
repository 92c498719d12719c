import { AuthService } from "@/platform/authModule";
import { BuildConfig, getRequestTimeout, isBetaStaging } from "../config/buildConfig";
import { sendRequest } from "../request/sendRequest";
import type { ClientToken } from "../state/token";
import {
  buildClientTokenRequest,
  getClientCredentials,
  readClientToken,
} from "../tokens/clientCredentials";

async function fetchToken(): Promise<ClientToken> {
  const request = buildClientTokenRequest(await getClientCredentials());
  const { data } = await sendRequest({
    ...request,
    url: BuildConfig.BASE_URL + request.url,
    headers: { ...request.headers, ...(isBetaStaging() && { "User-Agent": "facebot" }) },
    timeout: getRequestTimeout(),
  });
  const token = readClientToken(data);
  await AuthService.setClientToken(token);
  return token;
}

let running: Promise<ClientToken> | undefined;

/** A new token of the app itself, asked for without the store. Callers at one time share it. */
export function fetchClientToken(): Promise<ClientToken> {
  running ??= fetchToken().finally(() => {
    running = undefined;
  });
  return running;
}
