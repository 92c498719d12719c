import { extractIdFromUrn, getIdFromPodcastClip, isUrnType, UrnType } from "./urn";

test.each([
  ["urn:blogpost:1", UrnType.BLOG_POST],
  ["urn:articleblock:1", UrnType.ARTICLE_BLOCK],
  ["urn:feed:opinion:vanta", UrnType.OPINION_FEED],
  ["URN:ARTICLE:1", UrnType.NONE],
  [undefined, UrnType.NONE],
])("%s is of kind %s", (urn, type) => {
  expect(isUrnType(urn, type)).toBe(true);
});

test("numbers in URNs", () => {
  expect(extractIdFromUrn("see urn:clip:471 there")).toBe(471);
  expect(extractIdFromUrn("urn:feed:recommendations")).toBe(0);
  expect(extractIdFromUrn("urn:a:b:1")).toBe(0);
  expect(getIdFromPodcastClip("urn:clip:ab-1")).toBe("ab-1");
  expect(getIdFromPodcastClip("ab:1")).toBe("ab:1");
});
