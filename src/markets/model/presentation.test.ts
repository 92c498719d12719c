import { getProgression, StockProgression } from "@/content/model/issue/StockProgression";
import { Colors } from "@/design/theme/colors";
import { Icons } from "@/design/theme/icons";
import { vantaTheme } from "@/design/theme/themes";
import { getIssueId } from "./getIssueId";
import { getStockMarketName } from "./getStockMarketName";
import { placeInRange } from "./placeInRange";
import { getPercentageColor, getPercentageIconName, getStockColor } from "./stockColors";
import { hasIssueInWatchlist } from "./WatchlistItem";

test.each([
  [0.1, Colors.market.increase, Icons.ArrowUpward],
  [-0.1, Colors.market.decrease, Icons.ArrowDownward],
  [0.09, Colors.white, ""],
  [0, Colors.white, ""],
  [undefined, Colors.white, ""],
])("a day change of %s has the colour %s", (change, color, icon) => {
  expect(getPercentageColor(change)).toBe(color);
  expect(getPercentageIconName(change)).toBe(icon);
});

test("even a tiny loss is shown as a loss, and dark mode has its own red", () => {
  expect(getProgression(-0.0001)).toBe(StockProgression.DECREASE);
  expect(getProgression(0)).toBe(StockProgression.NONE);
  expect(getStockColor(StockProgression.DECREASE)).toBe(Colors.red);
  const dark = getStockColor(StockProgression.DECREASE, vantaTheme("dark"));
  expect(dark).toBe(Colors.darkmodeRed);
});

test.each([
  [{ "nl-BE": "", _default: "D" }, ""],
  [{ _default: "D", "en-UK": "E" }, "D"],
  [{ "en-UK": "E" }, "TICK"],
  [undefined, "TICK"],
])("the names %j show as %j", (names, shown) => {
  expect(getStockMarketName("TICK", names)).toBe(shown);
});

test.each([
  ["urn:issue:00123", 123],
  ["urn:issue:1 ", 0],
  ["urn:stockmarketgroup:1", 0],
  ["", 0],
])("the URN %j has the chart id %s", (urn, id) => {
  expect(getIssueId(urn)).toBe(id);
});

test("a watchlist entry is found by its issue URN", () => {
  expect(hasIssueInWatchlist([{ urn: "w", issueUrn: "i" }], "i")).toBe(true);
  expect(hasIssueInWatchlist([{ urn: "i" }], "i")).toBe(false);
  expect(hasIssueInWatchlist(undefined, "i")).toBe(false);
});

test.each([
  [150, 100, 200, 0.5],
  [90, 100, 200, 0],
  [210, 100, 200, 1],
  [100, 100, 100, 0],
  [150, undefined, undefined, 0],
  [undefined, 100, 200, 0],
])("a price of %p between %p and %p stands at %p", (price, low, high, place) => {
  expect(placeInRange(price, low, high)).toBe(place);
});
