import { keywordReducer, keywordRemove, keywordsAdd, keywordsSet } from "./keywords";

test("removing a keyword removes every copy that is spelt exactly so", () => {
  const words = ["Bank", "bank", "Bank"].map((word) => ({ word }));
  const followed = keywordReducer(undefined, keywordsSet(words));
  expect(keywordReducer(followed, keywordRemove("Bank")).items).toEqual([{ word: "bank" }]);
});

const added = keywordsAdd([{ word: "waterstof" }]);
const listed = keywordsSet([{ word: "Waterstof" }]);

test.each([
  ["added", [added, listed]],
  ["listed before the response to its addition", [listed, added]],
  ["removed and added again", [listed, keywordRemove("Waterstof"), added, listed]],
  [
    "removed and added again before the server's list shows either",
    [
      listed,
      keywordRemove("Waterstof"),
      keywordsAdd([{ word: "Waterstof" }]),
      listed,
      keywordsSet([]),
    ],
  ],
])("a keyword that is %s has one row, in the server's spelling", (_case, actions) => {
  expect(actions.reduce(keywordReducer, undefined)?.items).toEqual([{ word: "Waterstof" }]);
});
