import type { Task } from "redux-saga";
import { spawn } from "redux-saga/effects";
import { AuthService } from "@/platform/authModule";
import { call, put, type Steps, select } from "../effects";
import { firebaseLog, LogType } from "../log/firebaseEvents";
import { logFailedApiCall } from "../log/logFailedApiCall";
import { fetchRequest } from "../request/fetchRequest";
import { actionSetClientToken, type ClientToken, selectClientToken } from "../state/token";
import {
  buildClientTokenRequest,
  getClientCredentials,
  readClientToken,
} from "./clientCredentials";

function* fetchClientToken(): Steps<ClientToken> {
  try {
    const credentials = yield* call(getClientCredentials);
    const response = yield* fetchRequest(buildClientTokenRequest(credentials));
    const token = readClientToken(response?.data);
    firebaseLog(LogType.CLIENT_TOKEN_FETCH_RESPONSE);
    yield* call(AuthService.setClientToken, token);
    yield* put(actionSetClientToken(token));
    return token;
  } catch (error) {
    yield* logFailedApiCall(String(error), "fetch_client_token_failed");
    throw error;
  }
}

type Outcome = { readonly token: ClientToken } | { readonly error: unknown };
let renewal: Task<Outcome> | undefined;

function* renew(): Steps<Outcome> {
  try {
    return { token: yield* fetchClientToken() };
  } catch (error) {
    return { error };
  } finally {
    renewal = undefined;
  }
}

/** A newly fetched token. Requests that need one at the same time share the fetch. */
export function* renewClientToken(): Steps<ClientToken> {
  // On its own, so that it goes on when the worker that asked for it is cancelled.
  renewal ??= (yield spawn(renew)) as Task<Outcome>;
  const running = renewal;
  const outcome = yield* call(() => running.toPromise<Outcome>());
  if ("error" in outcome) throw outcome.error;
  return outcome.token;
}

/** The stored token, valid or not, else a new one. */
export function* fetchOrRetrieveClientToken(): Steps<ClientToken> {
  return (yield* select(selectClientToken)) ?? (yield* renewClientToken());
}
