import { decodeHtml } from "./decodeHtml";
import { HtmlValidator } from "./HtmlValidator";
import { htmlToPlainText } from "./htmlToPlainText";
import { isSafeHref } from "./isSafeHref";

test.each([
  ["<p>Text</p>", "<p>Text</p>"],
  ["no markup & no change", "no markup & no change"],
  ["a < b", "a &lt; b"],
  ['<p><img src="https://x.test/a.png"></p>', ""],
  ["<p>one<br>two<br/></p>", "<p>one<br>two<br></p>"],
  ["<table><tr><td>lost</td></tr></table>", ""],
  [
    '<a class="x" id=y href=\'https://x.test/?a="1"\'>link</a>',
    '<a href="https://x.test/?a=&quot;1&quot;">link</a>',
  ],
  ['<b style="COLOR: #FFAA00; font-size: 12px">x</b>', '<b style="color:#ffaa00">x</b>'],
  ['<b style="border-width: 2px; border-radius:0">x</b>', '<b style="border-width:2">x</b>'],
  ['<b style="border-width:0px">x</b>', "<b>x</b>"],
  [
    '<b style="opacity:1.5">x</b><b style="opacity:0.5">y</b>',
    '<b>x</b><b style="opacity:0.5">y</b>',
  ],
  ['<b style="color:cyan">x</b><b style="color:red">y</b>', '<b>x</b><b style="color:red">y</b>'],
  [
    '<b style="background-color:rgba(1, 2, 3, 0.5)">x</b>',
    '<b style="background-color:rgba(1, 2, 3, 0.5)">x</b>',
  ],
  ['<b style="justify-content:start;color:url(x:y)">x</b>', "<b>x</b>"],
  ["<b style>x</b>", "<b>x</b>"],
  ["<p><></p><p>x<!-- note --></p>", "<p>x<!-- note --></p>"],
  ["<p>one<p>two", "<p>one</p><p>two</p>"],
  [
    "<ul><li>one<ul><li>in</ul><li>two</ul>",
    "<ul><li>one<ul><li>in</li></ul></li><li>two</li></ul>",
  ],
  ["<b><i>x</b>y</i>", "<b><i>x</i></b>y"],
])("keeps of %s only %s", (html, valid) => {
  expect(HtmlValidator.validate(html)).toBe(valid);
});

test.each([
  "<script>alert(1)</script>",
  "<SCRIPT SRC=//x.test/a.js></SCRIPT>",
  "<svg><script>alert(1)</script></svg>",
  "<img src=x onerror=alert(1)>",
  "<p onclick=alert(1)>x</p>",
  "<<x></x>img src=x onerror=alert(1)>",
  "<!--><img src=x onerror=alert(1)>-->",
  "<!-- --!><img src=x onerror=alert(1)>-->",
  "<!-- x",
  "<a href='x\" onclick=\"alert(1)'>x</a>",
  "<textarea></p><img src=x onerror=alert(1)></textarea>",
  "<a href=javascript:alert(1)>x</a>",
  '<a href="JaVa&#115;cript&colon;alert(1)">x</a>',
  '<a href="java\nscript:alert(1)">x</a>',
  '<iframe src="data:text/html,x">',
])("sanitises %s", (html) => {
  document.body.innerHTML = HtmlValidator.validate(html);
  for (const element of document.body.querySelectorAll("*")) {
    expect(element.tagName).toMatch(/^(P|A)$/);
    for (const { name, value } of element.attributes) {
      expect(name).toBe("href");
      expect(value).not.toMatch(/^\s*java/i);
    }
  }
});

test.each([
  ["https://x.test/a?b=javascript:1", true],
  ["urn:issue:1", true],
  ["mailto:a@x.test", true],
  ["/path", true],
  ["#place", true],
  ["javascript:alert(1)", false],
  [" \u0001JAVASCRIPT :alert(1)", false],
  ["java\tscript:alert(1)", false],
  ["&#x6a;avascript&#0058;alert(1)", false],
  ["javascript&Colon;alert(1)", false],
  ["data:text/html;base64,PHNj", false],
  ["file:///etc/passwd", false],
  ["blob:https://x.test/1", false],
])("judges the address %j as %s", (address, isSafe) => {
  expect(isSafeHref(address)).toBe(isSafe);
});

test.each([
  ["caf&eacute; &amp; th&#233; &#xE9; &euro; &#146; &amp;lt;", "café & thé é € ’ &lt;"],
  ["AT&T &unknown; &#0; &#99999999;", "AT&T &unknown; \ufffd \ufffd"],
])("decodes %s", (text, decoded) => {
  expect(decodeHtml(text)).toBe(decoded);
});

test("plain text keeps the words and other references", () => {
  const html = "<style>p{}</style><p>One&nbsp;<b>two</b> &amp; three</p><SCRIPT>x</SCRIPT ><i";
  expect(htmlToPlainText(html)).toBe("One two &amp; three");
});

const MEGABYTE = 1_000_000;

test.each([
  "<b>",
  "</b>",
  "<li><ul>",
  "<b><i></b>",
  "<",
  "<a <",
  '<a href="',
  "<a b='\"",
  "<!--",
  "<!",
  "<script",
  "<script>",
  "<style></style",
  "<p/ / / / ",
  "&#",
  "&a",
  '<b style="color:rgb(1 1      ',
  "<b a=1 b=2 c=3>x",
  " ",
])("survives a megabyte of %s in linear time", (part) => {
  const html = part.repeat(MEGABYTE / part.length);
  const start = performance.now();
  HtmlValidator.validate(html);
  htmlToPlainText(html);
  decodeHtml(html);
  isSafeHref(html);
  // The time limit for processing this HTML allows for a busy machine, but still catches a
  // quadratic algorithm, which would take minutes.
  expect(performance.now() - start).toBeLessThan(3000);
});
