import { keywordReducer, keywordRemove, keywordsSet } from "./keywords";

test("removing a keyword removes every copy that is spelt exactly so", () => {
  const words = ["Bank", "bank", "Bank"].map((word) => ({ word }));
  const followed = keywordReducer(undefined, keywordsSet(words));
  expect(keywordReducer(followed, keywordRemove("Bank")).items).toEqual([{ word: "bank" }]);
});
