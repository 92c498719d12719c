import { isSafeHref } from "./isSafeHref";
import { type HtmlAttribute, type HtmlSink, readHtml } from "./readHtml";
import { validateStyle } from "./validateStyle";

export const TEXT_TAGS =
  "h1 h2 h3 h4 h5 h6 p pre b i small big span strong sub em bold br sup".split(" ");
export const BLOCK_TAGS = "div ol ul li img center a u".split(" ");
export const ALLOWED_TAGS = new Set([...TEXT_TAGS, ...BLOCK_TAGS]);
/** The only element that stays without content. */
const EMPTY_TAG = "br";

/** Joining now and then keeps the memory of a long text small, and with it the time. */
const JOINED_PARTS = 1000;

/** The attribute as it may be written, or "". */
function writeAttribute({ key, value }: HtmlAttribute): string {
  if (key === "style") {
    const style = validateStyle(value ?? "");
    return style && ` style="${style}"`;
  }
  if (key !== "href" && key !== "src") return "";
  if (value === undefined) return ` ${key}`;
  return value && isSafeHref(value) ? ` ${key}="${value.replaceAll('"', "&quot;")}"` : "";
}

/** Writes down what is allowed; an element only once it turns out to have content. */
class AllowedHtml implements HtmlSink {
  private html = "";
  private parts: string[] = [];
  private readonly elements: { tagName: string; startTag: string }[] = [];
  /** How many of the open elements are written. */
  private written = 0;
  /** How deep the reader is inside an element that is not allowed. */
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
    // A bare "<" could start a tag together with what follows it now.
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
 * Cuts an editor's HTML down to what the article page draws: the tags, attributes and styles above.
 * What is not allowed goes with all its content.
 */
export const HtmlValidator = {
  validate(html: string): string {
    if (!html.includes("<")) return html;
    const allowed = new AllowedHtml();
    readHtml(html, allowed);
    return String(allowed);
  },
};
