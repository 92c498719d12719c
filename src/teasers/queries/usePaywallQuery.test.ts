import { chooseVariation } from "./usePaywallQuery";

test.each([
  [{ summer: "a", winter: "b" }, "winter-2026", "b"],
  [{ 300: "late", 25: "early", winter: "b" }, ["25", "300", "winter"], "early"],
  [{ summer: "a" }, "winter-2026", ""],
  [{ summer: "a" }, undefined, ""],
])("%j for %j", (variants, campaignId, expected) => {
  expect(chooseVariation(variants as Record<string, string>, campaignId)).toBe(expected);
});
