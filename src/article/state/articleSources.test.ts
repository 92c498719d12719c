import { actionSetArticleSource, articleSourcesReducer } from "./articleSources";

test("an equal source keeps the state object, and a different one replaces it", () => {
  const held = articleSourcesReducer({}, actionSetArticleSource("urn", { tag: ["a", { b: 1 }] }));
  const again = actionSetArticleSource("urn", { tag: ["a", { b: 1 }] });
  expect(articleSourcesReducer(held, again)).toBe(held);
  const other = actionSetArticleSource("urn", { tag: ["a", { b: 2 }] });
  expect(articleSourcesReducer(held, other)).toEqual({ urn: { tag: ["a", { b: 2 }] } });
});
