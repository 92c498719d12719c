import { addPlayerTheme, htmlPage, readPageEvent } from "./htmlPage";

test.each([
  ['<iframe src="https://Embed.podcasts.apple.com/x?a=1"></iframe>', 'x?a=1&amp;theme=dark"'],
  ['<p title="a">embed.podcasts.apple</p>', "embed.podcasts.apple</p>"],
  ['<a href="https://example.org">', 'org">'],
])("only the podcast player's URL gets the theme: %s", (html, expected) => {
  expect(addPlayerTheme(html, true)).toContain(expected);
});

test("only a page without a colour of its own is transparent", () => {
  expect(htmlPage("<b>x</b>", false, false)).toContain('"background-color:#f5f5f5"');
  expect(htmlPage("<b>x</b>", false, true)).toContain('"background-color:transparent"');
});

test("links on the dark background inherit the text colour", () => {
  const pages = [htmlPage("", true, true), htmlPage("", true, false), htmlPage("", false, true)];
  expect(pages.map((page) => page.includes("a{color:inherit}"))).toEqual([true, false, false]);
});

test.each([
  ['{"event":{"category":"quiz","action":"start"}}', { category: "quiz", action: "start" }],
  ['{"event":{"category":"quiz"}}', undefined],
  ["640", undefined],
  ["null", undefined],
  ["hello", undefined],
])("%s", (message, expected) => {
  expect(readPageEvent(message)).toEqual(expected);
});
