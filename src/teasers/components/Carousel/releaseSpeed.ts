/** Milliseconds of the last way that count: single steps are too uneven. */
const SPAN = 100;
/** A finger that has not moved for so long rests. */
const REST = 50;

/** Where a finger was, and when. */
export type Step = { x: number; time: number };

/** Points per second at which a finger leaves the strip. */
export function releaseSpeed(steps: readonly Step[], releasedAt: number): number {
  const last = steps.at(-1);
  if (!last || releasedAt - last.time > REST) return 0;
  const first = steps.find(({ time }) => last.time - time <= SPAN) ?? last;
  return first === last ? 0 : (1000 * (last.x - first.x)) / (last.time - first.time);
}
