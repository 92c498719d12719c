import { describeAsset } from "./assetContext";
import { SnowplowPage } from "./pages";

test.each([
  ["NEWS", "urn:issue:42", { assetId: "42", assetType: "8", pageCategory: "stock-detail" }],
  ["NEWS", "urn:stockmarketgroup:a.b.c", { assetId: "c", pageCategory: "stock-overview" }],
  ["NEWS", "urn:stockmarket:home", { assetId: "overzicht", pageCategory: "markets-live-home" }],
  ["NEWS", "urn:portfolio:7", { assetId: "7", assetType: "0", accessType: "1" }],
  ["MARKETS_BOARD", "other", { assetId: "other", pageCategory: "stock-overview" }],
  ["MARKETS_BOARD", undefined, { assetId: "0", pageCategory: "mobile" }],
  ["NEWS", "x/files/abc/one.pdf", { assetId: "abc", assetType: "1", accessType: "0" }],
  ["NEWS", "x/one.pdf", { assetId: "x/one.pdf" }],
  ["PODCAST", "urn:article:1", { assetId: "urn:article:1", pageCategory: "Podcast" }],
] as const)("on %s the asset %s is %j", (page, urn, expected) => {
  expect(describeAsset(SnowplowPage[page], urn, "given")).toMatchObject(expected);
});
