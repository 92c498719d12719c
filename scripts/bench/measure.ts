/** One line of the report: a measured value and the most that it may be. */
export type Measure = { name: string; measured: number; budget: number; unit: string };

export function median(values: readonly number[]): number {
  const sorted = [...values].sort((one, other) => one - other);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}
