import { AdmantMapper, advertisementEmbeddedMapper } from "./advertisementMappers";

test("the most common category needs a high score", () => {
  const names = (...categories: unknown[]) => AdmantMapper.mapArray(categories);
  expect(names({ name: "S_3275", score: 25 }, { name: "A b", score: 1 })).toEqual(["A b"]);
  expect(names({ name: "S_3275", score: 26 }, { name: "S_3275" })).toEqual(["S_3275", "S_3275"]);
});

test("only the ad slots of the known ad server are kept", () => {
  const places = ["google", "direct", undefined].map((type) => ({ urn: "urn:ad:1", type }));
  expect(advertisementEmbeddedMapper.mapArray(places)).toEqual([places[0]]);
});
