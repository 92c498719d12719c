import { decodeHtml } from "@/content/model/html/decodeHtml";
import { type HtmlElement, type HtmlNode, parseHtml } from "@/content/model/html/parseHtml";

export type HtmlAttributes = Readonly<Record<string, string>>;

type Marks = { tagName: string; attributes: HtmlAttributes };

/** An inline HTML node: plain text, or an element such as a link or bold text. */
export type HtmlInline = string | (Marks & { children: HtmlInline[] });

export type HtmlBlock =
  { kind: "text"; children: HtmlInline[] } | (Marks & { kind: "box"; children: HtmlBlock[] });

const words = (text: string) => new Set(text.split(" "));

const BLOCK_TAGS = words(
  "h1 h2 h3 h4 h5 h6 p pre div ol ul li center blockquote section article figure figcaption " +
    "table thead tbody tr",
);
/**
 * HTML tags that contain no readable text. They are only rendered by components that a caller gives
 * for them.
 */
const SKIPPED_TAGS = words(
  "script style title head template iframe object embed svg canvas noscript textarea select img " +
    "video audio",
);

/** The tags for which a caller has its own components, which also render elements without text. */
type OwnTags = ReadonlySet<string>;

const isBlock = (node: HtmlNode, own: OwnTags): boolean =>
  node.type === "element" &&
  (BLOCK_TAGS.has(node.tagName) ||
    (SKIPPED_TAGS.has(node.tagName) && own.has(node.tagName)) ||
    node.children.some((child) => isBlock(child, own)));

/** Editors also paste the blanks around an address. */
const marksOf = ({ tagName, attributes }: HtmlElement): Marks => ({
  tagName,
  attributes: Object.fromEntries(
    attributes.map(({ key, value = "" }) => [key, decodeHtml(value).trim()]),
  ),
});

/** Collapses each run of white space to one space and removes it at the start of a line. */
function collapse(nodes: HtmlNode[], line: { isNew: boolean }, own: OwnTags): HtmlInline[] {
  return nodes.flatMap((node): HtmlInline[] => {
    if (node.type === "comment") return [];
    if (node.type === "text") {
      const text = decodeHtml(node.content.replace(/[ \t\r\n\f]+/g, " "));
      const visible = line.isNew ? text.replace(/^ /, "") : text;
      if (visible) line.isNew = visible.endsWith(" ");
      return visible ? [visible] : [];
    }
    if (SKIPPED_TAGS.has(node.tagName)) return [];
    if (node.tagName === "br") {
      line.isNew = true;
      return own.has("br") ? [{ ...marksOf(node), children: [] }] : ["\n"];
    }
    const children = collapse(node.children, line, own);
    return children.length || own.has(node.tagName) ? [{ ...marksOf(node), children }] : [];
  });
}

const isVisible = (inline: HtmlInline, own: OwnTags): boolean =>
  typeof inline === "string"
    ? inline.trim() !== ""
    : own.has(inline.tagName) || inline.children.some((child) => isVisible(child, own));

function layoutNodes(nodes: HtmlNode[], own: OwnTags): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let run: HtmlNode[] = [];
  const endRun = () => {
    const children = collapse(run, { isNew: true }, own);
    if (children.some((child) => isVisible(child, own))) blocks.push({ kind: "text", children });
    run = [];
  };
  for (const node of nodes) {
    if (node.type !== "element" || !isBlock(node, own)) {
      run.push(node);
      continue;
    }
    endRun();
    const children = SKIPPED_TAGS.has(node.tagName) ? [] : layoutNodes(node.children, own);
    if (children.length || own.has(node.tagName)) {
      blocks.push({ kind: "box", ...marksOf(node), children });
    }
  }
  endRun();
  return blocks;
}

/** Parses an HTML fragment into the blocks and inline texts that `HtmlRenderer` renders. */
export const layoutHtml = (html: string, ownTags: readonly string[] = []): HtmlBlock[] =>
  layoutNodes(parseHtml(html), new Set(ownTags));
