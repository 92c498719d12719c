import { put, type Steps } from "../effects";
import type { ClientToken, UserToken } from "../state/token";
import { actionLogMessage, LogMessageType } from "./logMessage";
import { summariseToken } from "./logRequest";

export enum LogAuthEventType {
  FORCED_LOGOUT_REMOVE_USER_TOKEN = "FORCED_LOGOUT_REMOVE_USER_TOKEN",
  FORCED_LOGOUT_REMOVE_CLIENT_TOKEN = "FORCED_LOGOUT_REMOVE_CLIENT_TOKEN",
  ERROR_USER_TOKEN_AFTER_REFRESH = "ERROR_USER_TOKEN_AFTER_REFRESH",
  TOO_MANY_ATTEMPTS_SELECTING_USER_TOKEN = "TOO_MANY_ATTEMPTS_SELECTING_USER_TOKEN",
  INVALID_RENEW_AND_RETRY_USER_TOKEN = "INVALID_RENEW_AND_RETRY_USER_TOKEN",
  INVALID_RENEW_AND_RETRY_CLIENT_TOKEN = "INVALID_RENEW_AND_RETRY_CLIENT_TOKEN",
  INVALID_STORE_USER_TOKEN = "INVALID_STORE_USER_TOKEN",
  INVALID_API_USER_TOKEN = "INVALID_API_USER_TOKEN",
  INVALID_STORE_CLIENT_TOKEN = "INVALID_STORE_CLIENT_TOKEN",
  INVALID_API_CLIENT_TOKEN = "INVALID_API_CLIENT_TOKEN",
  MISSING_CLIENT_TOKEN = "MISSING_CLIENT_TOKEN",
}

export function* logFailedAuthentication(
  event: LogAuthEventType,
  token?: UserToken | ClientToken,
): Steps {
  const record = { event, token: summariseToken(token) };
  yield* put(actionLogMessage(LogMessageType.AUTHENTICATION, record));
}
