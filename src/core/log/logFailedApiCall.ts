import { put, type Steps } from "../effects";
import { actionLogMessage, LogMessageType } from "./logMessage";
import { summariseError } from "./redact";

const isFailure = (status: number) => status >= 400 && status <= 599;

/** Logs an API call that failed in a saga worker. `error` is the error or its message. */
export function* logFailedApiCall(error: unknown, apiPath: string, isPaywall = false): Steps {
  const summary = summariseError(error);
  const { status } = summary;
  const shown = typeof error === "string" ? summary.message : summary;
  if (status === undefined) {
    yield* put(actionLogMessage(LogMessageType.ERROR, { error: shown, apiPath }));
  } else if (!isFailure(status)) {
    return;
  } else if (!isPaywall) {
    yield* put(actionLogMessage(LogMessageType.API_ERROR, { status, error: shown, apiPath }));
  } else if (status !== 401 && status !== 403) {
    yield* put(actionLogMessage(LogMessageType.PAYWALL, { error: shown, apiPath }));
  }
}
