/** The space between two tiles. */
export const GAP = 16;
const LARGEST_TILE = 200;

/** As many tiles in a row as a window of that width holds, two at least. */
export function gridOf(width: number, isTablet: boolean): { tile: number; columns: number } {
  const available = width - (isTablet ? 4 : 2) * GAP;
  const tile = Math.min(LARGEST_TILE, (available - GAP) / 2);
  return { tile, columns: Math.floor((available + GAP) / (tile + GAP)) };
}
