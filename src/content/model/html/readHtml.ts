export type HtmlAttribute = { key: string; value?: string };

/** Receives the HTML parser's events in document order. Every opened element is also closed. */
export type HtmlSink = {
  open(tagName: string, attributes: HtmlAttribute[]): void;
  close(): void;
  text(content: string): void;
  comment(content: string): void;
};

const voidTags = new Set(
  "area base br col embed hr img input link meta param source track wbr".split(" "),
);

const rawTextTags = new Set(
  "script style textarea title xmp iframe noembed noframes template".split(" "),
);

/**
 * A <p> or <li> is closed implicitly by the next <p> or <li> respectively, unless one of the listed
 * container elements was opened in between.
 */
const selfClosing = new Map([
  ["p", new Set(["ul", "ol", "li", "div", "table", "td", "blockquote", "center"])],
  ["li", new Set(["ul", "ol"])],
]);

/** HTML elements nested deeper than this are parsed as empty, which keeps parsing time linear. */
const MAX_DEPTH = 100;

const attributePattern = /[\s/]*([^\s/>=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>"']+)))?/y;
const tagEndPattern = /[^>]*?(\/?)>/y;
const emptyCommentPattern = /-?>/y;
const commentEndPattern = /--!?>/g;

function matchAt(pattern: RegExp, html: string, position: number): RegExpExecArray | null {
  pattern.lastIndex = position;
  return pattern.exec(html);
}

const isLetter = (code: number) => (code | 32) >= 97 && (code | 32) <= 122;

/** Returns the index after the tag name at `start`, or `start` if no name begins there. */
function nameEndAt(html: string, start: number): number {
  if (!isLetter(html.charCodeAt(start))) return start;
  let end = start;
  // A tag name ends at whitespace, "/", ">" or the end of the text (`charCodeAt` returns NaN).
  for (let code = 97; code > 32 && code !== 47 && code !== 62; code = html.charCodeAt(end)) end++;
  return end;
}

/** A single-pass parser for one HTML text. */
class Reader {
  private readonly open: string[] = [];
  private position = 0;

  constructor(
    private readonly html: string,
    private readonly sink: HtmlSink,
  ) {}

  read() {
    const { html } = this;
    let textStart = 0;
    while (this.position < html.length) {
      const start = html.indexOf("<", this.position);
      if (start < 0) break;
      const mark = html[start + 1];
      const isEnd = mark === "/";
      const nameStart = start + (isEnd ? 2 : 1);
      const nameEnd = nameEndAt(html, nameStart);
      const isTag = nameEnd > nameStart;
      if (!isTag && mark !== "/" && mark !== "!" && mark !== "?") {
        this.position = start + 1;
        continue;
      }
      this.readText(textStart, start);
      if (isTag) this.readTag(html.slice(nameStart, nameEnd).toLowerCase(), nameEnd, isEnd);
      else if (html.startsWith("<!--", start)) this.readComment(start + "<!--".length);
      // A doctype, a processing instruction or a nameless end tag is skipped.
      else this.position = html.indexOf(">", start) + 1 || html.length;
      textStart = this.position;
    }
    this.readText(textStart, html.length);
    this.closeTo(0);
  }

  private readText(start: number, end: number) {
    if (end > start) this.sink.text(this.html.slice(start, end));
  }

  private readTag(tagName: string, nameEnd: number, isEnd: boolean) {
    const { html, sink, open } = this;
    let attributes: HtmlAttribute[] = [];
    let isEmpty = voidTags.has(tagName);
    this.position = nameEnd;
    // Most tags have no attributes and end right after their name.
    if (html[nameEnd] === ">") this.position++;
    else {
      attributes = this.readAttributes();
      const end = matchAt(tagEndPattern, html, this.position);
      this.position = end ? tagEndPattern.lastIndex : html.length;
      // An HTML tag that lacks its closing ">" is ignored.
      if (!end) return;
      isEmpty ||= end[1] !== "";
    }
    if (isEnd) return this.close(tagName);
    const containers = selfClosing.get(tagName);
    if (containers) this.close(tagName, containers);
    sink.open(tagName, attributes);
    if (!isEmpty && rawTextTags.has(tagName)) this.readRawText(tagName);
    if (isEmpty || open.length === MAX_DEPTH) sink.close();
    else open.push(tagName);
  }

  private readAttributes(): HtmlAttribute[] {
    const attributes: HtmlAttribute[] = [];
    for (;;) {
      const match = matchAt(attributePattern, this.html, this.position);
      if (!match) return attributes;
      this.position = attributePattern.lastIndex;
      attributes.push({ key: match[1], value: match[2] ?? match[3] ?? match[4] });
    }
  }

  /** Closes the nearest open HTML element named `tagName`, and all open elements inside it. */
  private close(tagName: string, containers?: Set<string>) {
    for (let index = this.open.length - 1; index >= 0; index--) {
      const name = this.open[index];
      if (name === tagName) return this.closeTo(index);
      if (containers?.has(name)) return;
    }
  }

  private closeTo(depth: number) {
    while (this.open.length > depth) {
      this.open.pop();
      this.sink.close();
    }
  }

  private readComment(start: number) {
    const { html } = this;
    const isEmpty = matchAt(emptyCommentPattern, html, start);
    const end = isEmpty ?? matchAt(commentEndPattern, html, start);
    this.sink.comment(isEmpty ? "" : html.slice(start, end?.index));
    this.position = end ? end.index + end[0].length : html.length;
  }

  private readRawText(tagName: string) {
    const end = matchAt(new RegExp(`</${tagName}`, "gi"), this.html, this.position);
    const start = this.position;
    this.position = end?.index ?? this.html.length;
    this.readText(start, this.position);
  }
}

/**
 * Parses any string as HTML, however malformed, in linear time. Character references in text and
 * attribute values are not decoded.
 */
export const readHtml = (html: string, sink: HtmlSink): void => new Reader(html, sink).read();
