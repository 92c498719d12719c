/*
 * Reads the reader's vendor consents and passes them on to the services that depend on them. Each
 * function asks for the status afresh, and a failed read counts as refusal.
 */
import { firebaseMeasurementConsent } from "@/core/log/firebaseEvents";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { consent } from "@/platform/vendors/consent";
import { monitoring } from "@/platform/vendors/monitoring";
import { crashReporter } from "@/platform/vendors/monitoring/firebase";

const GOOGLE = "google";
const MONITORING = "dynatrace-monitoring";
const MEASUREMENT = "c:audience-measurement";

const readVendors = async () => (await consent.getCurrentUserStatus()).vendors;

/**
 * Returns true unless the reader has consented to Google's services, also if consent is unknown.
 */
export async function firebaseConsentDisabled(): Promise<boolean> {
  try {
    // A vendor without an entry gives undefined, which the negation turns into disabled.
    return !(await readVendors())[GOOGLE]?.enabled;
  } catch {
    return true;
  }
}

export async function muxConsentEnabled(): Promise<boolean> {
  try {
    // Matches on part of the id, and the first match in entry order decides.
    const vendor = Object.entries(await readVendors()).find(([id]) => id.includes("mux"));
    return vendor?.[1].enabled ?? false;
  } catch {
    return false;
  }
}

/**
 * Applies the reader's privacy consent to performance monitoring, Firebase Analytics and crash
 * reporting.
 */
export async function setConsent(userUrn?: string): Promise<void> {
  try {
    const vendors = await readVendors();
    monitoring.setDataCollection(vendors[MONITORING]?.enabled ? "UserBehavior" : "Performance");
    firebaseMeasurementConsent(vendors[MEASUREMENT]?.enabled ?? false);
    // Without Google consent the user id never reaches crash reporting.
    if (userUrn && !(await firebaseConsentDisabled())) {
      crashReporter.setUserId(String(extractIdFromUrn(userUrn)));
    }
  } catch {
    // Reports refusal instead of passing the error to the caller.
    firebaseMeasurementConsent(false);
  }
}
