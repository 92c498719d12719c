/** One line of the benchmark report: a measured value and its upper limit. */
export type Measure = {
  name: string;
  measured: number;
  budget: number;
  unit: string;
  /** The measured and reference times as text, if the benchmark result is a ratio of the two. */
  figures?: string;
};

/**
 * Expresses a measured time as a multiple of a reference time. That ratio is about the same on any
 * machine.
 */
export const compare = (
  name: string,
  time: number,
  budget: number,
  reference: number,
  referenceName: string,
): Measure => ({
  name,
  measured: time / reference,
  budget,
  unit: "times",
  figures: `${Math.round(time)} ms; ${referenceName}: ${Math.round(reference)} ms`,
});

export function median(values: readonly number[]): number {
  const sorted = [...values].sort((one, other) => one - other);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}
