/** Returns where a price lies between a low (0) and a high (1), or 0 if that is unknown. */
export function placeInRange(price = 0, low = 0, high = 0): number {
  if (!price || !low || !high || high === low) return 0;
  return Math.min(Math.max((price - low) / (high - low), 0), 1);
}
