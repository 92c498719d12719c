import { fullDateTimeFormat } from "@/design/formats/dates";
import { device } from "@/platform/system/device";
import { usageAnalytics } from "@/platform/vendors/monitoring/firebase";
import { getAppFlavor } from "../config/buildConfig";
import { redactText } from "./redact";

/** The short codes that identify the diagnostic events sent to Firebase. */
export enum LogType {
  RENEW_CLIENT_TOKEN_EXPIRED = "rcte",
  CLIENT_TOKEN_FETCH_RESPONSE = "ctfr",
  URBAN_AIRSHIP_ERROR_CONFIGURATION_ONBOARDING = "uaeco",
  URBAN_AIRSHIP_ERROR_SUBSCRIPTION_LIST_ONBOARDING = "uaeslo",
  URBAN_AIRSHIP_ERROR_NO_CHANNEL_ID_V2 = "uaenciv2",
  URBAN_AIRSHIP_ERROR_CONFIGURATION_MENU_LOGGED_IN_V2 = "uaecmliv2",
  URBAN_AIRSHIP_ERROR_CONFIGURATION_MENU_V2 = "uaecmv2",
  URBAN_AIRSHIP_ERROR_SUBSCRIPTION_LIST_MENU_V2 = "uaeslmv2",
}

// Diagnostic events are not awaited, and failures to send them are ignored.
function send(sending: Promise<void>): void {
  sending.catch(() => {});
}

/** Sends a diagnostic event to Firebase as nine fields joined by ";". Fields 2 to 5 are unused. */
export function firebaseLog(code: LogType): void {
  const id = device.uniqueId.slice(0, 10);
  const data = [code, "", "", "", "", getAppFlavor(), 1000001, fullDateTimeFormat(), id].join(";");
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

export function firebaseItemView(category?: string, id?: string): void {
  if (!category || !id) return;
  const items = [{ item_id: id, item_name: id, item_category: category }];
  send(usageAnalytics.logViewItem({ items }));
}

export function firebasePageView(
  screen_name: string | undefined,
  screen_class: string | undefined,
  isNonEditorialContent = false,
): void {
  if (!isNonEditorialContent) send(usageAnalytics.logEvent("screen_name", { screen_name }));
  send(usageAnalytics.logScreenView({ screen_name, screen_class }));
}
