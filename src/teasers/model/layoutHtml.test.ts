import { type HtmlBlock, type HtmlInline, layoutHtml } from "./layoutHtml";

const writeInline = (inline: HtmlInline): string =>
  typeof inline === "string"
    ? inline
    : `${inline.tagName}${inline.attributes.href ? `=${inline.attributes.href}` : ""}(${inline.children.map(writeInline).join("")})`;

const write = (block: HtmlBlock): string =>
  block.kind === "text"
    ? `'${block.children.map(writeInline).join("")}'`
    : `${block.tagName}[${block.children.map(write).join()}]`;

test.each([
  ["  Een <b>vet\n woord</b> en &eacute;&eacute;n.", "'Een b(vet woord) en één.'"],
  ["<p>Eerste</p> \n <p>Tweede<br/> regel</p>", "p['Eerste'],p['Tweede\nregel']"],
  ["<p>&nbsp;</p><p></p><ul><li>a<li>b</ul>", "ul[li['a'],li['b']]"],
  ["<b><p>Blok in vet</p></b>", "b[p['Blok in vet']]"],
  ['<a href="https://a.b/?c=1&amp;d=2">link</a>', "'a=https://a.b/?c=1&d=2(link)'"],
  ["<script>alert(1)</script><img src=x onerror=alert(1)>tekst", "'tekst'"],
  ["<blockquote>Citaat</blockquote><cite>wie</cite>", "blockquote['Citaat'],'cite(wie)'"],
  ["", ""],
])("%s", (html, expected) => {
  expect(layoutHtml(html).map(write).join()).toBe(expected);
});

test("tags of the caller's own are kept without text, with their attributes", () => {
  const html = '<p>a<br>b <img src="x?c=1&amp;d=2" alt> c</p><video></video><p></p>';
  const [paragraph, ...others] = layoutHtml(html, ["br", "img", "p"]);
  expect(write(paragraph)).toBe("p['abr()b ',img[],'c']");
  expect(paragraph).toHaveProperty("children.1.attributes", { src: "x?c=1&d=2", alt: "" });
  expect(others.map(write)).toEqual(["p[]"]);
});
