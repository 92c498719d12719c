import { readHeight } from "./AutoHeightWebView";

test("only a plain number is a height, whatever else a player posts", () => {
  expect(
    ["412", "202.5", '{"event":"ready"}', "", "play", "1e9", "1798291200"].map(readHeight),
  ).toEqual([412, 202.5, undefined, undefined, undefined, undefined, undefined]);
});
