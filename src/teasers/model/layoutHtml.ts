import { decodeHtml } from "@/content/model/html/decodeHtml";
import { type HtmlElement, type HtmlNode, parseHtml } from "@/content/model/html/parseHtml";

type Marks = { tagName: string; className?: string; href?: string; css?: string };

/** An inline HTML node: plain text, or an element such as a link or bold text. */
export type HtmlInline = string | (Marks & { children: HtmlInline[] });

export type HtmlBlock =
  { kind: "text"; children: HtmlInline[] } | (Marks & { kind: "box"; children: HtmlBlock[] });

const words = (text: string) => new Set(text.split(" "));

const BLOCK_TAGS = words(
  "h1 h2 h3 h4 h5 h6 p pre div ol ul li center blockquote section article figure figcaption " +
    "table thead tbody tr",
);
/** HTML tags that are not rendered, because they contain no readable text. */
const SKIPPED_TAGS = words(
  "script style title head template iframe object embed svg canvas noscript textarea select img " +
    "video audio",
);

const isBlock = (node: HtmlNode): boolean =>
  node.type === "element" && (BLOCK_TAGS.has(node.tagName) || node.children.some(isBlock));

function marksOf({ tagName, attributes }: HtmlElement): Marks {
  const read = (name: string) => attributes.find(({ key }) => key === name)?.value;
  const href = read("href");
  return {
    tagName,
    className: read("class"),
    href: href && decodeHtml(href),
    css: read("style"),
  };
}

/** Collapses each run of white space to one space and removes it at the start of a line. */
function collapse(nodes: HtmlNode[], line: { isNew: boolean }): HtmlInline[] {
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
      return ["\n"];
    }
    const children = collapse(node.children, line);
    return children.length ? [{ ...marksOf(node), children }] : [];
  });
}

const hasWords = (inline: HtmlInline): boolean =>
  typeof inline === "string" ? inline.trim() !== "" : inline.children.some(hasWords);

function layoutNodes(nodes: HtmlNode[]): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let run: HtmlNode[] = [];
  const endRun = () => {
    const children = collapse(run, { isNew: true });
    if (children.some(hasWords)) blocks.push({ kind: "text", children });
    run = [];
  };
  for (const node of nodes) {
    if (node.type !== "element" || !isBlock(node)) {
      run.push(node);
      continue;
    }
    endRun();
    const children = SKIPPED_TAGS.has(node.tagName) ? [] : layoutNodes(node.children);
    if (children.length) blocks.push({ kind: "box", ...marksOf(node), children });
  }
  endRun();
  return blocks;
}

/** Parses an HTML fragment into the blocks and inline texts that `HtmlRenderer` renders. */
export const layoutHtml = (html: string): HtmlBlock[] => layoutNodes(parseHtml(html));
