/** One line of the report: a measured value and the most that it may be. */
export type Measure = {
  name: string;
  measured: number;
  budget: number;
  unit: string;
  /** What a ratio was made of. */
  figures?: string;
};

/** How many times as long as its reference something took, which is much the same on any machine. */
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
