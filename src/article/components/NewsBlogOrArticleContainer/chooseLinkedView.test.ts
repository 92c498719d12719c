import { chooseLinkedView } from "./chooseLinkedView";

const url = "https://www.example.org/news/title-1.html";

test.each([
  ["website", "loading", { url: "https://www.example.org/partner/title-1.html" }],
  ["status", "loading", { article: {} }],
  ["status", "noAnswer", { url }],
  ["status", "failed", {}],
  ["nothing", "failed", { isUnknown: true }],
  ["website", "failed", { url }],
  ["status", "failed", { url, hasBlog: true }],
  ["item", "ready", { hasBlog: true }],
  ["item", "failed", { article: {} }],
  ["redirect", "ready", { article: { extraParameters: { redirectUrl: url } } }],
] as const)("%s when %s with %j", (view, state, known) => {
  expect(chooseLinkedView({ ...known, load: { state } })).toBe(view);
});
