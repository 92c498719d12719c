import { version } from "../../../package.json";
import { getAppFlavor, getAppVersion, getUserAgent } from "./buildConfig";
import { buildEndpointUrl, buildPostRequest, buildRequest } from "./buildRequest";
import { ApiConfig } from "./endpoints";
import {
  AspectRatio,
  calculateEmbeddedHeightByAspectRatio,
  calculateImageHeightByAspectRatio,
  getImageUrl,
} from "./images";

const { endpoints } = ApiConfig;

test("the build tells version, flavour and user agent", () => {
  expect(getAppVersion()).toBe(version);
  expect(getAppFlavor()).toBe("VA");
  expect(getUserAgent()).toBe("Vanta-android-phone");
});

test("endpoints take their values and keep the places of missing ones", () => {
  expect(buildEndpointUrl(endpoints.GET_VIDEO, { id: "123" })).toBe("content/video/urn:video:123");
  expect(buildEndpointUrl(endpoints.FETCH_BOOKMARKS, { page: 0 })).toMatch(/&page=0&size=:size$/);
  expect(buildEndpointUrl(endpoints.GET_MARKET_NEWS, { includeAds: true })).toContain("Ads=false");
});

test("the e-paper's address is filled in whole, and its other values are encoded", () => {
  const values = { domain: "https://epaper.test/v1", customerApiKey: "a/b" };
  expect(buildEndpointUrl(endpoints.TWIPE_EDITION_TOKEN, values)).toBe(
    "https://epaper.test/v1/api/sdk/customer/a%2Fb/regionaleditiontoken",
  );
});

test.each([
  "urn:article:/../../../user/current/keyword?x:1",
  "..\\..\\user",
  "%2e%2e",
  "a#b",
  "a$&size=1",
  ":size",
  ".\t.",
])("the value %j stays in its path segment and in its query parameter", (value) => {
  const values = { urn: value, updateAfter: value, size: 5, page: 0 };
  const url = new URL(buildEndpointUrl(endpoints.GET_PORTFOLIO, values), "https://api.test/");
  const segments = url.pathname.split("/").map(decodeURIComponent);
  expect(segments).toEqual(["", "app", "vanta-lumeo", "portfolio", value]);
  expect(url.searchParams.get("updatedAfter")).toBe(value);
  expect(url.searchParams.getAll("size")).toEqual(["5"]);
});

test.each([".", ".."])("%j is refused as a path segment, but can be searched for", (value) => {
  expect(() => buildEndpointUrl(endpoints.DELETE_PORTFOLIO, { urn: value })).toThrow();
  expect(() => buildEndpointUrl(endpoints.CREATE_TRANSACTION, { portfolioUrn: value })).toThrow();
  expect(buildEndpointUrl(endpoints.GET_SEARCH_ARTICLES, { value })).toContain(`q=${value}&`);
});

test("requests carry their action, and only the listed body values that are set", () => {
  const action = { type: "A" };
  expect(buildRequest(endpoints.BLOG, { urn: "u" }, undefined, { key: 1 })).not.toHaveProperty(
    "extra",
  );
  expect(buildRequest(endpoints.BLOG, { urn: "u" }, action, { action: 1, key: 2 }).extra).toEqual({
    action,
    key: 2,
  });
  const body = { issueUrn: "urn:issue:1", other: 5 };
  expect(buildPostRequest(endpoints.ADD_TO_WATCHLIST, {}, body).data).toEqual({
    issueUrn: "urn:issue:1",
  });
  expect(buildPostRequest(endpoints.ADD_TO_WATCHLIST, {}, { issueUrn: 0 }).data).toEqual({});
});

test.each([
  [240, 240],
  [700, 815],
  [2000, 1280],
])("an image shown %d wide is requested at %d", (wanted, asked) => {
  const image = { url: "https://img.test/a?x=1" };
  expect(getImageUrl(image, AspectRatio._0_0, wanted)).toBe(
    `https://img.test/a?x=1&ratio=0/0&width=${asked}`,
  );
});

test("heights follow the ratio", () => {
  expect(calculateImageHeightByAspectRatio(320, "16/9")).toBe(180);
  expect(calculateImageHeightByAspectRatio(320, "9/16")).toBe(320);
  expect(calculateImageHeightByAspectRatio(320, "0/0", 100)).toBe(100);
  expect(calculateEmbeddedHeightByAspectRatio("4/3", 300)).toBe(225);
  expect(calculateEmbeddedHeightByAspectRatio("0/0", 300)).toBe(300);
  expect(calculateEmbeddedHeightByAspectRatio("16:9", 400)).toBe(225);
});
