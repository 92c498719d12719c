import { BuildConfig } from "../config/buildConfig";
import type { ApiRequest } from "../config/buildRequest";
import { ApiConfig } from "../config/endpoints";
import { put, type Steps, select } from "../effects";
import { type ClientToken, selectTokens, type UserToken } from "../state/token";
import { actionLogMessage, type LogMessageType } from "./logMessage";
import { summariseError } from "./redact";

/** Summarises a token for the log without its secret values. */
export function summariseToken(token: UserToken | ClientToken | undefined) {
  return token && { type: token.type, expires: token.expires };
}

/** Logs an API request that is about to be sent or that has failed. */
export function* logRequest(type: LogMessageType, request: ApiRequest, error?: unknown): Steps {
  // A request to the logging endpoint is not logged, because that would loop forever.
  if (request.url === BuildConfig.BASE_URL + ApiConfig.endpoints.LOGGING.path) return;
  const { token, clientToken } = yield* select(selectTokens);
  const trace = {
    extra: request.extra,
    request: request.url,
    userToken: summariseToken(token),
    clientToken: summariseToken(clientToken),
  };
  yield* put(
    actionLogMessage(
      type,
      error === undefined ? trace : { ...trace, error: summariseError(error) },
    ),
  );
}
