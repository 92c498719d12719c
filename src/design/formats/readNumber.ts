import type { NumberSettings } from "@/platform/system/device/types";

/** Matches ambiguous input such as "1.250" or "1,250", which can mean either 1250 or 1.25. */
const AMBIGUOUS = /^-?[1-9]\d{0,2}[.,]\d{3}$/;
/** Matches a number with thousands separators, such as "1,234,567.89" or "1.234.567,89". */
const GROUPED = /^(-?\d{1,3}([.,])\d{3}(?:\2\d{3})*)(?:(?!\2)[.,](\d*))?$/;

/**
 * Parses a typed number, or returns NaN. Number pads and pasted texts do not follow the device's
 * settings, so the point and the comma can each be the decimal sign or group thousands. Other
 * characters are ignored, and an empty text is 0.
 */
export function readNumber(
  typed: string,
  kind: "price" | "quantity",
  { decimal, grouping }: NumberSettings,
): number {
  // A decimal sign other than the point or the comma, such as the Arabic one, is read as a point.
  const ownSign = decimal === "," ? "," : ".";
  const text = typed.replaceAll(decimal, ownSign).replace(/[^\d.,-]/g, "");
  const [first, second] = text.replace(/[\d-]/g, "");

  if (AMBIGUOUS.test(text)) {
    if (kind === "quantity" || first === grouping) return Number(text.replace(first, ""));
    // A price such as "1.250" could mean 1250 or 1.25. It is rejected when the device's locale uses
    // its separator neither for decimals nor for thousands.
    if (first !== ownSign) return Number.NaN;
  }
  if (!second) return Number(text.replace(",", "."));

  const [, whole, separator, decimals = ""] = GROUPED.exec(text) ?? [];
  return whole ? Number(`${whole.replaceAll(separator, "")}.${decimals}`) : Number.NaN;
}
