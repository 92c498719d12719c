import { releaseSpeed } from "./releaseSpeed";

// A slow start, then a flick of 600 points per second.
const steps = [
  { x: 0, time: 0 },
  { x: 20, time: 400 },
  { x: 50, time: 450 },
  { x: 80, time: 500 },
];

test("the last of the way makes the speed, unless the finger has come to rest", () => {
  expect(releaseSpeed(steps, 510)).toBe(600);
  expect(releaseSpeed(steps, 800)).toBe(0);
  expect(releaseSpeed(steps.slice(0, 1), 0)).toBe(0);
});
