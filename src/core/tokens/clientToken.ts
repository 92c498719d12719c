import { AuthService } from "@/platform/storage/authModule";
import { call, put, type Steps, select } from "../effects";
import { firebaseLog, LogType } from "../log/firebaseEvents";
import { logFailedApiCall } from "../log/logFailedApiCall";
import { LogMessageType } from "../log/logMessage";
import { RealmLog } from "../log/RealmLog";
import { completeRequest } from "../request/fetchRequest";
import { sendRequest } from "../request/sendRequest";
import { actionSetClientToken, type ClientToken, selectClientToken } from "../state/token";
import {
  buildClientTokenRequest,
  getClientCredentials,
  readClientToken,
} from "./clientCredentials";

async function fetchToken(): Promise<ClientToken> {
  const request = completeRequest(buildClientTokenRequest(await getClientCredentials()));
  RealmLog.create(LogMessageType.API, { request: request.url });
  const token = readClientToken((await sendRequest(request)).data);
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
