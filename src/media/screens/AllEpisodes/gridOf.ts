/** The space between two cover images in the grid of podcast programmes. */
export const GAP = 16;
const LARGEST_TILE = 200;

/**
 * Returns the tile size and the number of columns (at least two) for the grid of podcast
 * programmes.
 */
export function gridOf(width: number, isTablet: boolean): { tile: number; columns: number } {
  const available = width - (isTablet ? 4 : 2) * GAP;
  const tile = Math.min(LARGEST_TILE, (available - GAP) / 2);
  return { tile, columns: Math.floor((available + GAP) / (tile + GAP)) };
}
