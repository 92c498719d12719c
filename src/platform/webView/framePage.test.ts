import { framePage } from "./framePage";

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
  expect(framePage({ html, baseUrl: 'https://a.b/?x="' })).toMatch(expected);
});
