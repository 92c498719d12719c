import { keywordReducer, keywordRemove, keywordsAdd } from "./keywords";

test("removing a keyword removes every copy that is spelt exactly so", () => {
  const followed = keywordReducer(
    [{ word: "Bank" }],
    keywordsAdd([{ word: "bank" }, { word: "Bank" }]),
  );
  expect(keywordReducer(followed, keywordRemove("Bank"))).toEqual([{ word: "bank" }]);
});
