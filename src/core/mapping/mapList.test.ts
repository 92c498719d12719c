import { copyMapper } from "./copyMapper";
import { mapList } from "./mapList";

type Quote = { urn: string; price?: string };
const QuoteMapper = copyMapper<Quote>("QuoteMapper", ["urn"], ["price"]);

test.each<[string, unknown, Quote[] | undefined]>([
  ["an unusable item", [null, { price: "2" }, { urn: "a" }], [{ urn: "a" }]],
  [
    "an item that comes twice",
    [{ urn: "a", price: "1" }, { urn: "b" }, { urn: "a", price: "2" }],
    [{ urn: "a", price: "2" }, { urn: "b" }],
  ],
  ["no items", [], []],
  ["only unusable items", [null, {}], undefined],
  ["no list", { items: [] }, undefined],
  ["nothing", undefined, undefined],
])("a list with %s", (_name, list, expected) => {
  const map = () => mapList(QuoteMapper, list, "urn");
  if (expected) expect(map()).toEqual(expected);
  else expect(map).toThrow("QuoteMapper");
});
