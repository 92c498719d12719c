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

/** A new token of the app itself, which needs no store. All who ask at the same time share it. */
export function fetchClientToken(): Promise<ClientToken> {
  running ??= fetchToken().finally(() => {
    running = undefined;
  });
  return running;
}

/** A newly fetched token, stored for the requests that follow. */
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

/** The stored token, valid or not, else a new one. */
export function* fetchOrRetrieveClientToken(): Steps<ClientToken> {
  return (yield* select(selectClientToken)) ?? (yield* renewClientToken());
}
