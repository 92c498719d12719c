import { getLocales } from "expo-localization";
import type { NumberSettings } from "./types";

export function readNumberSettings(): NumberSettings {
  const [locale] = getLocales();
  const decimal = locale?.decimalSeparator ?? ".";
  return {
    decimal,
    grouping: locale?.digitGroupingSeparator ?? (decimal === "," ? "." : ","),
  };
}
