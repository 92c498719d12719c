/*
 * Checks how article ids, live blog posts and access tokens are read from website URLs, and how
 * tokens are removed.
 */
import { extractIdFromWebsiteUrl, mustOpenUrlInAppBrowser, removeAccessToken } from "./websiteUrl";

const site = "https://www.example.org";

// A post's number is no article id, so "live.html#!678" gives undefined. The 999 is rejected
// because it equals `sfmc_id`.
test.each([
  ["title-123.html", { id: 123 }],
  ["title-123", { id: 123 }],
  ["title-123.html?f=xyz#part", { id: 123, accessToken: "xyz" }],
  ["title-123.html?a=1&f=xyz", { id: 123, accessToken: "xyz" }],
  ["live-123.html#!678", { id: 123, blogPostUrn: 678 }],
  ["live.html#!678", undefined],
  ["page?sfmc_id=999", undefined],
  ["page.html", undefined],
  ["", undefined],
])("the page %s is the article %j", (page, article) => {
  expect(extractIdFromWebsiteUrl(`${site}/section/${page}`)).toEqual(article);
});

// "%66" is an encoded "f", so it is removed too, but "leaf" merely ends in that letter and stays.
test.each([
  ["title-123.html?f=xyz", "title-123.html"],
  ["title-123.html?f=xyz&a=1#part", "title-123.html?a=1#part"],
  ["title-123.html?a=1&f=x&f=y&%66=z&b=2", "title-123.html?a=1&b=2"],
  ["title-123.html?f=x?f=y#!678", "title-123.html#!678"],
  ["title-123.html?leaf=1", "title-123.html?leaf=1"],
])("%s without its access token is %s", (page, rest) => {
  expect(removeAccessToken(`${site}/${page}`)).toBe(`${site}/${rest}`);
});

// The section counts only as the first part of the path.
test("some sections open as web pages", () => {
  expect(mustOpenUrlInAppBrowser(`${site}/partner/a-1.html`)).toBe(true);
  expect(mustOpenUrlInAppBrowser(`${site}/markets/partner/a-1.html`)).toBe(false);
});
