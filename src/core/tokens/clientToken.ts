import { AuthService } from "@/platform/storage/authModule";
import { call, put, type Steps, select } from "../effects";
import { firebaseLog, LogType } from "../log/firebaseEvents";
import { logFailedApiCall } from "../log/logFailedApiCall";
import { LogMessageType } from "../log/logMessage";
import { RealmLog } from "../log/RealmLog";
import { completeRequest } from "../request/fetchRequest";
import { RequestError, sendRequest } from "../request/sendRequest";
import { actionSetClientToken, type ClientToken, selectClientToken } from "../state/token";
import {
  buildClientTokenRequest,
  type ClientCredentials,
  fetchClientCredentials,
  getClientCredentials,
  readClientToken,
} from "./clientCredentials";

async function requestToken(credentials: ClientCredentials): Promise<ClientToken> {
  const request = completeRequest(buildClientTokenRequest(credentials));
  RealmLog.create(LogMessageType.API, { request: request.url });
  return readClientToken((await sendRequest(request)).data);
}

/** The HTTP statuses with which a token endpoint refuses a client id or secret. */
const REFUSALS = [400, 401, 403];

async function fetchToken(): Promise<ClientToken> {
  const credentials = await getClientCredentials();
  const token = await requestToken(credentials).catch(async (error) => {
    const status = error instanceof RequestError ? error.response?.status : undefined;
    if (!status || !REFUSALS.includes(status)) throw error;
    // The publisher has replaced the client secret since the app stored it.
    return requestToken(await fetchClientCredentials());
  });
  firebaseLog(LogType.CLIENT_TOKEN_FETCH_RESPONSE);
  await AuthService.setClientToken(token);
  return token;
}

let running: Promise<ClientToken> | undefined;

/**
 * Fetches a new client token without using the Redux store. Concurrent callers share one request.
 */
export function fetchClientToken(): Promise<ClientToken> {
  running ??= fetchToken().finally(() => {
    running = undefined;
  });
  return running;
}

/** Fetches a new client token and stores it for later requests. */
export function* renewClientToken(): Steps<ClientToken> {
  try {
    const token = yield* call(fetchClientToken);
    yield* put(actionSetClientToken(token));
    return token;
  } catch (error) {
    yield* logFailedApiCall(String(error), "fetch_client_token_failed");
    throw error;
  }
}

/** Returns the stored client token, even if it has expired, or else fetches a new one. */
export function* fetchOrRetrieveClientToken(): Steps<ClientToken> {
  return (yield* select(selectClientToken)) ?? (yield* renewClientToken());
}
