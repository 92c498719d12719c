import { imageSize } from "./imageSize";

test.each([
  [{ width: 320, aspectRatio: "16/9" }, 180],
  [{ width: 320, aspectRatio: "16/9", height: 200 }, 200],
  [{ width: 300, aspectRatio: "9/16", autoHeight: true }, 300],
  [{ width: 300, aspectRatio: "9/16" }, "100%"],
  [{ width: 300 }, "100%"],
])("%j is %s high", (sizes, height) => {
  expect(imageSize({ naturalHeight: 0, ...sizes }).height).toBe(height);
});
