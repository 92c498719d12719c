import { device } from "@/platform/system/device";

/** Returns a character's width in the bold 14-point font that the grids of market figures use. */
function widthOf(character: string): number {
  if (/\d/.test(character)) return 8.75;
  return character === "%" ? 14 : 4.5;
}

const lengthOf = (figure: string) =>
  Array.from(figure, widthOf).reduce((length, width) => length + width, 0);

/**
 * Returns how many columns of market figures, up to `most`, fit in `width` without cutting or
 * wrapping a figure.
 */
export function countColumns(
  figures: readonly string[],
  width: number,
  padding: number,
  most: number,
): number {
  const longest = Math.max(...figures.map(lengthOf));
  const column = longest * device.fontScale + padding;
  return Math.max(1, Math.min(most, Math.floor(width / column)));
}
