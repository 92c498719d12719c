/*
 * Checks how a reader's consent status is translated into settings for monitoring, Firebase and
 * video analytics. The vendor objects are spied on, so the code under test runs while its calls to
 * them are recorded. Each test first decides what the status call returns or throws.
 */
import { consent } from "@/platform/vendors/consent";
import { monitoring } from "@/platform/vendors/monitoring";
import { crashReporter, usageAnalytics } from "@/platform/vendors/monitoring/firebase";
import { firebaseConsentDisabled, muxConsentEnabled, setConsent } from "./consent";

const status = jest.spyOn(consent, "getCurrentUserStatus");
const level = jest.spyOn(monitoring, "setDataCollection").mockImplementation();
const crashUser = jest.spyOn(crashReporter, "setUserId").mockImplementation();
const event = jest.spyOn(usageAnalytics, "logEvent").mockResolvedValue();

const allow = (vendors: Record<string, boolean>) =>
  status.mockResolvedValue({
    purposes: {},
    consent_string: "",
    vendors: Object.fromEntries(Object.entries(vendors).map(([id, enabled]) => [id, { enabled }])),
  });

// Clears the recorded calls but keeps the mock implementations, so the silenced services stay
// silenced.
beforeEach(() => jest.clearAllMocks());

// The second row leaves out two vendors, which shows that a missing entry counts as refused.
test.each([
  [{ "dynatrace-monitoring": true, google: true, "c:audience-measurement": true }, "UserBehavior"],
  [{ "dynatrace-monitoring": false }, "Performance"],
])("the consent %j reaches the services", async (vendors, expected) => {
  allow(vendors);
  await setConsent("urn:user:42");
  expect(level).toHaveBeenCalledWith(expected);
  const isAllowed = expected === "UserBehavior";
  expect(event).toHaveBeenCalledWith("consent", { consent: isAllowed });
  if (isAllowed) expect(crashUser).toHaveBeenCalledWith("42");
  else expect(crashUser).not.toHaveBeenCalled();
});

test("a status that cannot be read counts as withheld, everywhere and without an error", async () => {
  status.mockRejectedValue(new Error("unreadable"));
  await setConsent("urn:user:42");
  // Comparing the whole call list also proves that no second consent event was sent.
  expect(event.mock.calls).toEqual([["consent", { consent: false }]]);
  expect(await firebaseConsentDisabled()).toBe(true);
  expect(await muxConsentEnabled()).toBe(false);
});

test("the first vendor of video analytics decides", async () => {
  // Both video entries match, and the earlier one wins although the later one refuses.
  allow({ google: false, "c:mux-a": true, mux: false });
  expect(await muxConsentEnabled()).toBe(true);
  expect(await firebaseConsentDisabled()).toBe(true);
});
