import { type HtmlAttribute, readHtml } from "./readHtml";

export type HtmlElement = {
  type: "element";
  tagName: string;
  attributes: HtmlAttribute[];
  children: HtmlNode[];
};

export type HtmlNode =
  HtmlElement | { type: "text"; content: string } | { type: "comment"; content: string };

/** Parses any text as HTML into a node tree for rendering. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlNode[] = [];
  const lists = [root];
  const add = (node: HtmlNode) => lists[lists.length - 1].push(node);
  readHtml(html, {
    open(tagName, attributes) {
      const children: HtmlNode[] = [];
      add({ type: "element", tagName, attributes, children });
      lists.push(children);
    },
    close: () => lists.pop(),
    text: (content) => add({ type: "text", content }),
    comment: (content) => add({ type: "comment", content }),
  });
  return root;
}
