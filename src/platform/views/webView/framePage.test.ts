import { framePage } from "./framePage";
import { sandboxOf } from "./sandbox";
import { staysInside } from "./staysInside";

test.each([
  [
    "<p>Text</p>",
    /^<!DOCTYPE html><base href="https:\/\/a\.b\/\?x=&quot;"><script>.*<p>Text<\/p>$/s,
  ],
  [
    '<!doctype html><html lang="nl"><head><title>T</title></head>',
    /^<!doctype html><html lang="nl"><head><base [^>]+><script>.*<title>T/s,
  ],
])("The app's script comes first in %s", (html, expected) => {
  expect(framePage({ html, baseUrl: 'https://a.b/?x="' }, "key")).toMatch(expected);
});

test.each([
  ["https://a.b/", undefined, true],
  ["https://a.b/#part", true, true],
  ["about:blank", true, true],
  ["https://player.example/1", false, true],
  ["https://player.example/1", true, false],
  // Android's web view never reports whether the main page or an iframe is navigating.
  ["https://player.example/1", undefined, false],
])("%s in a frame whose being the top one is %s", (url, isTopFrame, stays) => {
  expect(staysInside({ url, isTopFrame }, "https://a.b/")).toBe(stays);
});

test.each([
  [{ uri: "https://elsewhere.example/" }, true],
  [{ uri: `${location.origin}/website/1` }, false],
  [{ uri: "/website/1" }, false],
  [{ html: "<p>Text</p>", baseUrl: "https://elsewhere.example/" }, false],
])("the page %j has an origin of its own: %s", (source, expected) => {
  expect(sandboxOf(source).includes("allow-same-origin")).toBe(expected);
});
