import type { NumberSettings } from "@/platform/system/device/types";

export type TypedNumber = {
  /** What the field shows. */
  text: string;
  /** NaN when the text is no number. */
  value: number;
  /** The decimal sign stands for a point: with a third digit behind it, it groups thousands. */
  isPoint: boolean;
};

/**
 * The number that a reader types, often with the point of a number pad: "12.5" is 12.5, but
 * "1.250" is 1250. `wasPoint` says so of the decimal sign that the field shows already.
 */
export function readNumber(
  typed: string,
  { decimal }: Pick<NumberSettings, "decimal">,
  wasPoint = false,
): TypedNumber {
  const point = decimal === "," ? "." : ",";
  const kept = [...typed]
    .filter((c) => /[\d-]/.test(c) || c === decimal || c === point)
    .join("")
    // An emptied field may show a 0, behind which the reader goes on.
    .replace(/^(-?)0+(?=\d)/, "$1");
  const signs = kept.replace(/[\d-]/g, "");

  if (signs === point || (wasPoint && signs === decimal)) {
    const [whole, part] = kept.split(signs);
    const groups = /^-?[1-9]/.test(whole) && part.length === 3;
    const text = `${whole}${groups ? point : decimal}${part}`;
    return { text, value: amountIn(text, decimal, point), isPoint: !groups };
  }
  const text = signs.startsWith(point) ? kept.replace(point, "") : kept;
  return { text, value: amountIn(text, decimal, point), isPoint: false };
}

function amountIn(text: string, decimal: string, point: string): number {
  if (text === "") return 0;
  const [whole, part = "", ...more] = text.split(decimal);
  if (more.length) return Number.NaN;
  return Number(`${whole.replaceAll(point, "")}.${part}`);
}
