/**
 * A carousel drag's speed is averaged over this many milliseconds, because single move events are
 * too noisy.
 */
const SPAN = 100;
/** A finger that has not moved for this many milliseconds counts as stationary. */
const REST = 50;

/** The horizontal position of a touch at a point in time. */
export type Step = { x: number; time: number };

/** Returns the speed of a drag at its release, in points per second. */
export function releaseSpeed(steps: readonly Step[], releasedAt: number): number {
  const last = steps.at(-1);
  if (!last || releasedAt - last.time > REST) return 0;
  const first = steps.find(({ time }) => last.time - time <= SPAN) ?? last;
  return first === last ? 0 : (1000 * (last.x - first.x)) / (last.time - first.time);
}
