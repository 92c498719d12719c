import type { NumberSettings } from "./types";

export function readNumberSettings(): NumberSettings {
  const parts = new Intl.NumberFormat().formatToParts(1234567.5);
  const find = (type: string) => parts.find((part) => part.type === type)?.value;
  const decimal = find("decimal") ?? ".";
  return { decimal, grouping: find("group") ?? (decimal === "," ? "." : ",") };
}
