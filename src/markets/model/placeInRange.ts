/** Returns a price's position in a range, from 0 (low) to 1 (high), or 0 if it is unknown. */
export function placeInRange(price = 0, low = 0, high = 0): number {
  if (!price || !low || !high || high === low) return 0;
  return Math.min(Math.max((price - low) / (high - low), 0), 1);
}
