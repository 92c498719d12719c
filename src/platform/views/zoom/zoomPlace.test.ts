import { keepInside, WHOLE, zoomAround } from "./zoomPlace";

const frame = { width: 400, height: 800 };

test("the point under the fingers stays there", () => {
  const point = { x: 100, y: -50 };
  const near = zoomAround(WHOLE, 2, point, frame);
  expect(near).toEqual({ zoom: 2, x: -100, y: 50 });
  // Zooming keeps the same point of the image (x = 100) under the reader's fingers.
  expect((point.x - near.x) / near.zoom).toBe(100);
});

test("the zoom has its limits, and the way back ends with the whole picture in its place", () => {
  expect(zoomAround(WHOLE, 9, { x: 0, y: 0 }, frame).zoom).toBe(4);
  const near = zoomAround(WHOLE, 3, { x: 200, y: 400 }, frame);
  expect(zoomAround(near, 0.2, { x: -200, y: 0 }, frame)).toMatchObject({ zoom: 1 });
  expect(Math.abs(zoomAround(near, 0.2, { x: -200, y: 0 }, frame).x)).toBe(0);
});

test("a wide picture cannot be dragged out of a tall frame", () => {
  const wide = { ...frame, aspectRatio: 1.6 };
  expect(keepInside({ zoom: 2, x: 900, y: 900 }, wide)).toEqual({ zoom: 2, x: 200, y: 0 });
  expect(keepInside({ zoom: 4, x: 900, y: 900 }, wide)).toEqual({ zoom: 4, x: 600, y: 100 });
});

test("no border of the frame is left bare", () => {
  expect(keepInside({ zoom: 2, x: 900, y: -900 }, frame)).toEqual({ zoom: 2, x: 200, y: -400 });
});
