import { fullDateTimeFormat } from "@/design/formats/dates";
import { device } from "@/platform/system/device";
import { usageAnalytics } from "@/platform/vendors/monitoring/firebase";
import { getAppFlavor } from "../config/buildConfig";
import { redactText } from "./redact";

/** The short codes that identify the diagnostic events sent to Firebase. */
export enum LogType {
  FETCH_USER_TOKEN = "fut",
  REFRESH_USER_TOKEN = "rut",
  INVALID_API_USER_TOKEN = "iaut",
  INVALID_STORE_USER_TOKEN = "isut",
  FETCH_CLIENT_TOKEN = "fctv2",
  REFETCH_CLIENT_TOKEN_AXIOS = "rfcta",
  FETCH_STORE_CLIENT_TOKEN = "fsct",
  RENEW_CLIENT_TOKEN_EXPIRED = "rcte",
  CLIENT_TOKEN_RENEW_AFTER_401 = "ctra401",
  CLIENT_TOKEN_FETCH_RESPONSE = "ctfr",
  CLIENT_TOKEN_RENEW_RESPONSE = "ctrr",
  USER_TOKEN_REFRESH = "utr",
  USER_TOKEN_FETCH_RESPONSE = "utfr",
  FAILED_USER_TOKEN_REFRESH = "futr",
  INVALID_API_CLIENT_TOKEN = "iact",
  INVALID_STORE_CLIENT_TOKEN = "isct",
  FAILED_API_CALL = "fac",
  FORCED_LOGOUT_REMOVE_USER_TOKEN = "flrut",
  FORCED_LOGOUT_REMOVE_CLIENT_TOKEN = "flrct",
  INVALID_API_USER_TOKEN_WITH_REFRESH_TOKEN = "iaustwrt",
  INVALID_RENEW_AND_RETRY_USER_TOKEN = "irarur",
  INVALID_RENEW_AND_RETRY_CLIENT_TOKEN = "irarct",
  TOO_MANY_ATTEMPTS_SELECTING_USER_TOKEN = "tmasut",
  ERROR_USER_TOKEN_AFTER_REFRESH = "eutar",
  URBAN_AIRSHIP_ERROR_CONFIGURATION_STARTUP_V2 = "uacesv2",
  URBAN_AIRSHIP_ERROR_CONFIGURATION_MENU_LOGGED_IN_V2 = "uaecmliv2",
  URBAN_AIRSHIP_ERROR_CONFIGURATION_MENU_V2 = "uaecmv2",
  URBAN_AIRSHIP_ERROR_SUBSCRIPTION_LIST_MENU_V2 = "uaeslmv2",
  URBAN_AIRSHIP_ERROR_NO_CHANNEL_ID_V2 = "uaenciv2",
  URBAN_AIRSHIP_ERROR_SUBSCRIPTION_LIST_ONBOARDING = "uaeslo",
  URBAN_AIRSHIP_ERROR_CONFIGURATION_ONBOARDING = "uaeco",
}

/** The states that a control can report. */
export enum StatusType {
  ENABLED = "enabled",
  DISABLES = "disabled",
  PRESSED = "pressed",
}

// Diagnostic events are not awaited, and failures to send them are ignored.
function send(sending: Promise<void>): void {
  sending.catch(() => {});
}

/** What a diagnostic event says about a request: its URL, and which tokens the app held. */
type LogDetails = {
  apiCall?: string;
  clientToken?: unknown;
  userToken?: unknown;
  refreshToken?: unknown;
};

/** Sends a diagnostic event to Firebase as nine fields joined by ";". */
export function firebaseLog(code: LogType, details: LogDetails = {}): void {
  const { apiCall = "", clientToken, userToken, refreshToken } = details;
  const path = /^https:\/\/[^/]+(\/.{0,24})/.exec(apiCall)?.[1] ?? "";
  const tokens = [clientToken, userToken, refreshToken].map((token) => (token ? "1" : ""));
  const id = device.uniqueId.slice(0, 10);
  const data = [code, path, ...tokens, getAppFlavor(), 1000001, fullDateTimeFormat(), id].join(";");
  send(usageAnalytics.logEvent("log", { data }));
}

export function notificationFirebaseLog(code: LogType, error: unknown): void {
  const data = `${code},  ${redactText(String(error))}`;
  send(usageAnalytics.logEvent("airship_error", { data }));
}

export function firebaseAppOpensLog(): void {
  send(usageAnalytics.logEvent("app_opens", { open_app: "onOpenApp" }));
}

export function firebaseMeasurementConsent(consent: boolean): void {
  send(usageAnalytics.logEvent("consent", { consent }));
}

export function firebaseActionLog(category: string, action: string): void {
  send(usageAnalytics.logEvent("user_action", { action: `${category}_${action}` }));
}

export function firebaseItemView(category?: string, id?: string): void {
  if (!category || !id) return;
  const items = [{ item_id: id, item_name: id, item_category: category }];
  send(usageAnalytics.logViewItem({ items }));
}
