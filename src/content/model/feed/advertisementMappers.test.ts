import { AdmantMapper, advertisementEmbeddedMapper } from "./advertisementMappers";

test("the category of nearly everything needs a high score", () => {
  const names = (...categories: unknown[]) => AdmantMapper.mapArray(categories);
  expect(names({ name: "S_3275", score: 25 }, { name: "A b", score: 1 })).toEqual(["A b"]);
  expect(names({ name: "S_3275", score: 26 }, { name: "S_3275" })).toEqual(["S_3275", "S_3275"]);
});

test("only the places of the known ad server stay", () => {
  const places = ["google", "direct", undefined].map((type) => ({ urn: "urn:ad:1", type }));
  expect(advertisementEmbeddedMapper.mapArray(places)).toEqual([places[0]]);
});
