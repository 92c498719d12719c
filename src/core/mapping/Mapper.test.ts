import { Mapper } from "./Mapper";
import { clean, INVALID_OPTIONAL, optional } from "./optional";
import { copyObjectProperties } from "./properties";

const log = jest.spyOn(console, "log").mockImplementation(() => {});
beforeEach(() => log.mockClear());

type Item = { urn: string; index?: number; name?: string; part?: { id: string } };

const PartMapper = new Mapper<{ id: string }>("PartMapper", (json) =>
  copyObjectProperties(json, ["id"]),
);

const ItemMapper = new Mapper<Item>("ItemMapper", (json, view, _context, index) => ({
  ...copyObjectProperties(json, ["urn"]),
  index,
  name: view.name,
  part: PartMapper.map(view.part),
}));

/** Each test case is malformed JSON, which is mapped alone, in a list and as a nested record. */
test.each([
  ["null", null, "fails"],
  ["text", "urn", "fails"],
  ["number", 5, "fails"],
  ["nothing", undefined, "fails"],
  ["an empty list for a record", [], "fails"],
  ["a missing required key", { name: "x" }, "fails"],
  ["a null part", { urn: "a", part: null }, "fails"],
  ["a part of the wrong kind", { urn: "a", part: "x" }, "fails"],
  ["a part that lacks its key", { urn: "a", part: {} }, "fails"],
  ["a null field", { urn: "a", name: null }, { urn: "a", name: null }],
  ["a missing part", { urn: "a" }, { urn: "a" }],
])("an entry that is or has %s", (_name, entry, result) => {
  const good = { urn: "good" };
  const list = ItemMapper.mapArray([entry, good])?.map(({ index, ...item }) => item);
  if (result === "fails") {
    expect(() => ItemMapper.map(entry)).toThrow();
    expect(ItemMapper.map(entry, true)).toBeUndefined();
    expect(list).toEqual([good]);
  } else {
    expect(ItemMapper.map(entry)).toEqual(result);
    expect(list).toEqual([result, good]);
  }
});

test.each([
  ["null", null],
  ["text", "abc"],
  ["record", { 0: { urn: "a" }, length: 1 }],
])("%s in place of a list maps to nothing and logs nothing", (_name, list) => {
  expect(ItemMapper.mapArray(list)).toBeUndefined();
  expect(log).not.toHaveBeenCalled();
});

test("a list counts its entries without the empty ones", () => {
  const items = ItemMapper.mapArray([null, { urn: "a" }, {}, { urn: "b" }]);
  expect(items?.map(({ urn, index }) => [urn, index])).toEqual([
    ["a", 0],
    ["b", 2],
  ]);
});

test("a missing key is left out of the record and is not logged", () => {
  expect(ItemMapper.map(optional({}).item)).toBe(INVALID_OPTIONAL);
  expect(ItemMapper.mapArray(optional({}).items)).toBe(INVALID_OPTIONAL);
  expect(log).not.toHaveBeenCalled();
  const record = {
    a: INVALID_OPTIONAL,
    b: ["x", INVALID_OPTIONAL, null, 0, "", false],
    c: 0,
    d: null,
  };
  expect(clean(record)).toStrictEqual({ b: ["x"], c: 0, d: null });
});

test("a failure is logged once for each level, cut short, and names only keys of personal data", () => {
  expect(() => ItemMapper.map({ urn: "x".repeat(5000), part: null })).toThrow("PartMapper");
  expect(log.mock.calls.map(([text]) => text)).toEqual([
    "Caught an error in PartMapper.map():",
    "Caught an error in ItemMapper.map():",
  ]);
  expect(log.mock.calls[1][3]).toHaveLength(2000);

  const ReaderMapper = new Mapper(
    "ReaderMapper",
    (json) => copyObjectProperties(json, ["id"]),
    true,
  );
  ReaderMapper.map({ email: "ada@example.org" }, true);
  expect(log.mock.calls[2][3]).toBe('["email"]');
});
