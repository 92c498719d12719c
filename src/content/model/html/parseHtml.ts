export type HtmlAttribute = { key: string; value?: string };

export type HtmlElement = {
  type: "element";
  tagName: string;
  attributes: HtmlAttribute[];
  children: HtmlNode[];
};

export type HtmlNode =
  HtmlElement | { type: "text"; content: string } | { type: "comment"; content: string };

const voidTags = new Set(
  "area base br col embed hr img input link meta param source track wbr".split(" "),
);

const rawTextTags = new Set(
  "script style textarea title xmp iframe noembed noframes template".split(" "),
);

/** An open one of these ends at the next of its kind, unless it stands outside this container. */
const selfClosing = new Map([
  ["p", new Set(["ul", "ol", "li", "div", "table", "td", "blockquote", "center"])],
  ["li", new Set(["ul", "ol"])],
]);

/** Elements below this depth become siblings, so that no text costs more than its length. */
const MAX_DEPTH = 100;

const tagPattern = /<(\/?)([a-z][^\s/>]*)/iy;
const attributePattern = /[\s/]*([^\s/>=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>"']+)))?/y;
const tagEndPattern = /[^>]*?(\/?)>/y;
const commentEndPattern = /--!?>/g;

function matchAt(pattern: RegExp, html: string, position: number): RegExpExecArray | null {
  pattern.lastIndex = position;
  return pattern.exec(html);
}

/**
 * The node tree of any text, however broken. Texts and attribute values stay as written: their
 * character references are not decoded.
 */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlNode[] = [];
  const open: HtmlElement[] = [];
  let position = 0;
  let textStart = 0;

  const add = (node: HtmlNode) => (open.at(-1)?.children ?? root).push(node);

  const addText = (end: number) => {
    if (end > textStart) add({ type: "text", content: html.slice(textStart, end) });
  };

  const close = (tagName: string, within?: Set<string>) => {
    for (let index = open.length - 1; index >= 0; index--) {
      if (within?.has(open[index].tagName)) return;
      if (open[index].tagName === tagName) {
        open.length = index;
        return;
      }
    }
  };

  const readAttributes = (): HtmlAttribute[] => {
    const attributes: HtmlAttribute[] = [];
    for (;;) {
      const match = matchAt(attributePattern, html, position);
      if (!match) return attributes;
      position = attributePattern.lastIndex;
      const [, key, ...values] = match;
      attributes.push({ key, value: values.find((value) => value !== undefined) });
    }
  };

  const readComment = () => {
    const start = position + "<!--".length;
    const isEmpty = matchAt(/-?>/y, html, start);
    const end = isEmpty ?? matchAt(commentEndPattern, html, start);
    add({ type: "comment", content: isEmpty ? "" : html.slice(start, end?.index) });
    position = end ? end.index + end[0].length : html.length;
  };

  const readRawText = (element: HtmlElement) => {
    const end = matchAt(new RegExp(`</${element.tagName}`, "gi"), html, position);
    const content = html.slice(position, end?.index);
    if (content) element.children.push({ type: "text", content });
    position = end?.index ?? html.length;
  };

  const readTag = ([text, slash, name]: RegExpExecArray) => {
    const tagName = name.toLowerCase();
    position += text.length;
    const attributes = readAttributes();
    const end = matchAt(tagEndPattern, html, position);
    position = end ? tagEndPattern.lastIndex : html.length;
    // A tag without its end is none.
    if (!end) return;
    if (slash) return close(tagName);
    const element: HtmlElement = { type: "element", tagName, attributes, children: [] };
    if (selfClosing.has(tagName)) close(tagName, selfClosing.get(tagName));
    add(element);
    if (voidTags.has(tagName) || end[1]) return;
    if (rawTextTags.has(tagName)) readRawText(element);
    if (open.length < MAX_DEPTH) open.push(element);
  };

  while (position < html.length) {
    const start = html.indexOf("<", position);
    if (start < 0) break;
    position = start;
    const tag = matchAt(tagPattern, html, position);
    const isMarkup = tag || "!?/".includes(html[position + 1] || " ");
    if (!isMarkup) {
      position++;
      continue;
    }
    addText(position);
    if (tag) readTag(tag);
    else if (html.startsWith("<!--", position)) readComment();
    else {
      // A document type, an instruction or a nameless end tag: nothing to show.
      const end = html.indexOf(">", position);
      position = end < 0 ? html.length : end + 1;
    }
    textStart = position;
  }
  addText(html.length);
  return root;
}

const writeAttribute = ({ key, value }: HtmlAttribute): string =>
  value === undefined ? ` ${key}` : ` ${key}="${value.replaceAll('"', "&quot;")}"`;

function writeNode(node: HtmlNode): string {
  // A bare "<" could start a tag together with what follows it now.
  if (node.type === "text") return node.content.replaceAll("<", "&lt;");
  if (node.type === "comment") return `<!--${node.content}-->`;
  const start = `<${node.tagName}${node.attributes.map(writeAttribute).join("")}>`;
  return voidTags.has(node.tagName)
    ? start
    : `${start}${writeHtml(node.children)}</${node.tagName}>`;
}

export const writeHtml = (nodes: HtmlNode[]): string => nodes.map(writeNode).join("");
