import type { NumberSettings } from "@/platform/numberSettings/types";

/** What a typed number shows and means; nothing when the keystroke makes no number. */
export function readNumber(
  typed: string,
  { decimal, grouping }: NumberSettings,
): { text: string; value: number } | undefined {
  const kept = typed.replace(/[a-z]/gi, "");
  // A single grouping separator is the decimal one of the number pad.
  const isDecimal = kept.split(grouping).length === 2;
  const text = kept.replace(grouping, isDecimal ? decimal : "");
  const value = Number(text.replace(grouping, "").replace(decimal, "."));
  return Number.isNaN(value) ? undefined : { text, value };
}
