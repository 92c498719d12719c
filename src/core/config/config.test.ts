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
  expect(getAppVersion()).toBe("4.56.0");
  expect(getAppFlavor()).toBe("VA");
  expect(getUserAgent()).toBe("Vanta-android-phone");
});

test("endpoints take their values and keep the places of missing ones", () => {
  expect(buildEndpointUrl(endpoints.GET_VIDEO, { id: "123" })).toBe("content/video/urn:video:123");
  expect(buildEndpointUrl(endpoints.FETCH_BOOKMARKS, { page: 0 })).toMatch(/&page=0&size=:size$/);
  expect(buildEndpointUrl(endpoints.GET_MARKET_NEWS, { includeAds: true })).toContain("Ads=false");
  // "$&" would stand for the match if values were taken as a pattern.
  expect(buildEndpointUrl(endpoints.BLOG, { urn: "a$&b" })).toBe("content/blog/a$&b");
});

test("requests carry their action, and only the listed body values that say something", () => {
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
])("a picture wanted %d wide is asked for at %d", (wanted, asked) => {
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
