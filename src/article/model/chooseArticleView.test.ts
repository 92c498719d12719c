import type { Article } from "@/content/model/article/Article";
import { chooseArticleView } from "./chooseArticleView";

const article: Article = { urn: "urn:article:1", title: "Titel" };
const redirected = { ...article, extraParameters: { redirectUrl: "https://example.org/1" } };
const ready = { state: "ready" } as const;
const loading = { state: "loading" } as const;
const failed = { state: "failed" } as const;
const noAnswer = { state: "noAnswer" } as const;
const granted = { hasAccess: true, isFirstCheck: false, load: ready };
const refused = { hasAccess: false, isFirstCheck: false, load: { state: "empty" } } as const;

test.each([
  ["skeleton", undefined, loading, granted],
  ["skeleton", undefined, loading, refused],
  ["website", undefined, failed, granted],
  ["offline", undefined, noAnswer, granted],
  ["article", article, ready, granted],
  ["article", article, ready, { isFirstCheck: true, load: loading }],
  ["paywall", article, ready, { ...refused, load: loading }],
  ["unchecked", article, ready, { ...refused, load: noAnswer }],
  ["unchecked", article, ready, { isFirstCheck: false, load: failed }],
  ["unchecked", article, ready, { isFirstCheck: false, load: loading }],
  ["paywall", article, failed, refused],
  ["offline", article, noAnswer, refused],
  ["website", article, failed, granted],
  ["website", redirected, ready, granted],
] as const)("%s for %j, %j, %j", (view, article, load, access) => {
  expect(chooseArticleView({ article, load, access })).toBe(view);
});

test.each([
  ["website", ready, granted],
  ["website", noAnswer, granted],
  ["paywall", ready, refused],
] as const)("%s for %j, %j once the website's page has opened", (view, load, access) => {
  expect(chooseArticleView({ article, load, access, isOnWebsite: true })).toBe(view);
});
