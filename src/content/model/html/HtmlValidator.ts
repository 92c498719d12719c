import { isSafeHref } from "./isSafeHref";
import { type HtmlAttribute, type HtmlSink, readHtml } from "./readHtml";
import { validateStyle } from "./validateStyle";

export const TEXT_TAGS =
  "h1 h2 h3 h4 h5 h6 p pre b i small big span strong sub em bold br sup".split(" ");
export const BLOCK_TAGS = "div ol ul li img center a u".split(" ");
export const ALLOWED_TAGS = new Set([...TEXT_TAGS, ...BLOCK_TAGS]);
/** The HTML sanitiser removes empty elements, except for <br>. */
const EMPTY_TAG = "br";

/**
 * The sanitiser joins its output strings in batches of this size, which is faster for long HTML.
 */
const JOINED_PARTS = 1000;

/** Returns the sanitised attribute as HTML, or "" if it is not allowed. */
function writeAttribute({ key, value }: HtmlAttribute): string {
  if (key === "style") {
    const style = validateStyle(value ?? "");
    return style && ` style="${style}"`;
  }
  if (key !== "href" && key !== "src") return "";
  if (value === undefined) return ` ${key}`;
  return value && isSafeHref(value) ? ` ${key}="${value.replaceAll('"', "&quot;")}"` : "";
}

/**
 * Builds the HTML sanitiser's output. An element is written only once it proves to have content.
 */
class AllowedHtml implements HtmlSink {
  private html = "";
  private parts: string[] = [];
  private readonly elements: { tagName: string; startTag: string }[] = [];
  /** The number of currently open HTML elements whose start tag is already in the output. */
  private written = 0;
  /** The nesting depth inside an HTML element that the sanitiser is removing. */
  private refused = 0;

  open(tagName: string, attributes: HtmlAttribute[]) {
    if (this.refused || !ALLOWED_TAGS.has(tagName)) {
      this.refused++;
      return;
    }
    const allowed = attributes.length ? attributes.map(writeAttribute).join("") : "";
    const startTag = `<${tagName}${allowed}>`;
    if (tagName === EMPTY_TAG) this.write(startTag);
    this.elements.push({ tagName, startTag });
  }

  close() {
    if (this.refused) {
      this.refused--;
      return;
    }
    const { tagName } = this.elements.pop()!;
    if (this.written <= this.elements.length) return;
    this.written--;
    this.add(`</${tagName}>`);
  }

  text(content: string) {
    if (this.refused || content === "<>") return;
    // A bare "<" is escaped, because it could form a tag with the text that follows.
    this.write(content.includes("<") ? content.split("<").join("&lt;") : content);
  }

  comment(content: string) {
    if (!this.refused) this.write(`<!--${content}-->`);
  }

  private write(content: string) {
    while (this.written < this.elements.length) this.add(this.elements[this.written++].startTag);
    this.add(content);
  }

  private add(part: string) {
    this.parts.push(part);
    if (this.parts.length === JOINED_PARTS) this.join();
  }

  private join() {
    this.html += this.parts.join("");
    this.parts = [];
  }

  toString(): string {
    this.join();
    return this.html;
  }
}

/**
 * Reduces an editor's HTML to the allowed tags, attributes and styles. An element that is not
 * allowed is removed with all its content.
 */
export const HtmlValidator = {
  validate(html: string): string {
    if (!html.includes("<")) return html;
    const allowed = new AllowedHtml();
    readHtml(html, allowed);
    return String(allowed);
  },
};
