import type { Article } from "@/content/model/article/Article";
import { chooseArticleView } from "./chooseArticleView";

const article: Article = { urn: "urn:article:1", title: "Titel" };
const redirected = { ...article, extraParameters: { redirectUrl: "https://example.org/1" } };
const ready = { isOffline: false, isError: false, hasAccess: true, isAccessLoading: false };

test.each([
  ["skeleton", { ...ready }],
  ["skeleton", { ...ready, hasAccess: false }],
  ["website", { ...ready, isError: true }],
  ["offline", { ...ready, isError: true, isOffline: true }],
  ["article", { ...ready, article }],
  ["article", { ...ready, article, hasAccess: undefined, isAccessLoading: true }],
  ["article", { ...ready, article, hasAccess: false, isAccessLoading: true }],
  ["paywall", { ...ready, article, hasAccess: undefined }],
  ["paywall", { ...ready, article, hasAccess: false, isError: true }],
  ["offline", { ...ready, article, hasAccess: false, isError: true, isOffline: true }],
  ["website", { ...ready, article, isError: true }],
  ["website", { ...ready, article: redirected }],
] as const)("%s for %j", (view, known) => {
  expect(chooseArticleView(known)).toBe(view);
});
