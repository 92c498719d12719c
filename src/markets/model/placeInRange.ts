/** Where a price lies between two others: 0 at the low end, 1 at the high one, 0 when unknown. */
export function placeInRange(price = 0, low = 0, high = 0): number {
  if (!price || !low || !high || high === low) return 0;
  return Math.min(Math.max((price - low) / (high - low), 0), 1);
}
