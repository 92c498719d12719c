import { isSafeHref } from "./isSafeHref";
import {
  type HtmlAttribute,
  type HtmlElement,
  type HtmlNode,
  parseHtml,
  writeHtml,
} from "./parseHtml";
import { validateStyle } from "./validateStyle";

export const TEXT_TAGS =
  "h1 h2 h3 h4 h5 h6 p pre b i small big span strong sub em bold br sup".split(" ");
export const BLOCK_TAGS = "div ol ul li img center a u".split(" ");
export const ALLOWED_TAGS = new Set([...TEXT_TAGS, ...BLOCK_TAGS]);
const ALLOWED_EMPTY_TAGS = new Set(["br"]);

function validateAttribute({ key, value }: HtmlAttribute): HtmlAttribute[] {
  if (key === "style") {
    const style = validateStyle(value ?? "");
    return style ? [{ key, value: style }] : [];
  }
  if (key !== "href" && key !== "src") return [];
  return value === undefined || (value && isSafeHref(value)) ? [{ key, value }] : [];
}

function validateElement(element: HtmlElement): HtmlElement[] {
  if (!ALLOWED_TAGS.has(element.tagName)) return [];
  const children = validateNodes(element.children);
  if (!children.length && !ALLOWED_EMPTY_TAGS.has(element.tagName)) return [];
  return [{ ...element, children, attributes: element.attributes.flatMap(validateAttribute) }];
}

const validateNodes = (nodes: HtmlNode[]): HtmlNode[] =>
  nodes.flatMap((node): HtmlNode[] => {
    if (node.type === "element") return validateElement(node);
    return node.type === "text" && node.content === "<>" ? [] : [node];
  });

/**
 * Cuts an editor's HTML down to what the article page draws: the tags, attributes and styles above.
 * What is not allowed goes with all its content.
 */
export const HtmlValidator = {
  validate: (html: string): string =>
    html.includes("<") ? writeHtml(validateNodes(parseHtml(html))) : html,
};
