import { releaseSpeed } from "./releaseSpeed";

// This drag starts slowly and ends with a flick of 600 points per second.
const steps = [
  { x: 0, time: 0 },
  { x: 20, time: 400 },
  { x: 50, time: 450 },
  { x: 80, time: 500 },
];

test("the release speed comes from the end of the drag, and is 0 after a pause", () => {
  expect(releaseSpeed(steps, 510)).toBe(600);
  expect(releaseSpeed(steps, 800)).toBe(0);
  expect(releaseSpeed(steps.slice(0, 1), 0)).toBe(0);
});
