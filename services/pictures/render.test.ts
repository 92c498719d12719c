/*
 * Checks that a drawing which fails, or which crashes its child process, rejects only its own
 * promise.
 */
import { render } from "./render.ts";

const svg = (shape: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="40" height="40">${shape}</svg>`;

/** This SVG crashes the process in which the resvg library renders it. */
const FATAL = svg('<ellipse cx="900" cy="9" rx="9" ry="2" opacity="0.5"/>');

test("an image that fails to render does not affect other images", async () => {
  // Indexes 0, 6, 12 and 18 crash the process, 3, 9, 15 and 21 are not SVG, and the other 16 must
  // succeed.
  const wanted = Array.from({ length: 24 }, (_, index) =>
    index % 3 ? svg(`<circle r="${index}"/>`) : index % 2 ? "no picture" : FATAL,
  );
  const drawn = await Promise.allSettled(wanted.map(render));
  expect(drawn.map(({ status }) => status)).toEqual(
    wanted.map((_, index) => (index % 3 ? "fulfilled" : "rejected")),
  );
  expect((await render(svg("<circle/>"))).subarray(1, 4).toString()).toBe("PNG");
});
