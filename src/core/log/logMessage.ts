import type { Action, PlainAction } from "../action";

export enum LogMessageType {
  LOG = "log",
  API = "api_request",
  API_SUCCESS = "api_success",
  API_ERROR = "api_error",
  ERROR = "error",
  PAYWALL = "paywall",
  MAPPER_ERROR = "mapper_error",
  REALM_ERROR = "realm_error",
  AUTHENTICATION = "auth",
  WEBVIEW_ERROR = "webview",
  NOTIFICATION_TAPPED = "notification_tapped",
  NOTIFICATION_RECEIVED = "notification_received",
  AIRSHIP_ERROR = "Airship_error",
}

export enum LogSeverityType {
  DEBUG = "debug",
  INFO = "info",
  WARNING = "warning",
  ERROR = "error",
  FATAL = "fatal",
}

export const ACTION_LOG_MESSAGE = "ACTION_LOG_MESSAGE";
export const ACTION_SAVE_LOGS = "ACTION_SAVE_LOGS";

export type LogMessage = {
  /** The value to log: an object, a string or an error. Secrets are redacted when it is written. */
  readonly message: unknown;
  readonly type: LogMessageType;
  readonly severity?: LogSeverityType;
};

export function actionLogMessage(
  type: LogMessageType,
  message: unknown,
  severity?: LogSeverityType,
): Action<LogMessage> {
  return { type: ACTION_LOG_MESSAGE, payload: { message, type, severity } };
}

/** Writes all log records into a file and offers to share it. */
export function actionSaveLogs(): PlainAction {
  return { type: ACTION_SAVE_LOGS };
}
