import { SearchDataMapper } from "./SearchDataMapper";

test("search hits point to the article, or to the post of a live blog", () => {
  const hit = (url: string, more = {}) => ({
    id: "1",
    title: "<b>Bold</b> title",
    summary: "",
    modified_date: "2020-01-02T10:00:00Z",
    url,
    ...more,
  });
  const cover = { coverImage: { urn: "c", aspectRatios: { "0/0": [{ url: "u?v=1&width=2" }] } } };
  const results = [
    hit("https://x/title-123.html", { mainAsset: cover }),
    hit("https://x/title-123.html#!678"),
    hit("https://x/page"),
    hit("https://x/title-9.html", { mainAsset: { coverImage: { urn: "c", aspectRatios: {} } } }),
  ];
  expect(SearchDataMapper.map({ results })).toMatchObject([
    { urn: "urn:article:123", title: "Bold title", mainImage: { url: "u?v=1", urn: "c" } },
    { urn: "urn:blog:123", postUrn: "urn:blogpost:678", mainAssetUrl: "" },
    { urn: "urn:article:" },
  ]);
});
