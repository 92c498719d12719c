import { fontOf } from "./fonts";
import { isIos } from "./host";
import { type Props, type ShadowNode, type Span, spansOf } from "./views";

export const SOFT_HYPHEN = "\u00ad";
/** The default width of a view that is nested in a text and has no width of its own. */
const INLINE_WIDTH = 40;

/**
 * Returns the font size, the line height and the distance from a line's top to its baseline, in
 * points at the given font scale.
 */
export function metricsOf(style: Props, fontScale: number) {
  const limit = style.allowFontScaling === false ? 1 : style.maxFontSizeMultiplier || Infinity;
  const scale = Math.min(fontScale, limit);
  const fontSize = (style.fontSize ?? 14) * scale;
  const font = fontOf(style.fontFamily);
  const unit = fontSize / font.unitsPerEm;
  const [ascent, descent] = [font.ascent * unit, -font.descent * unit];
  const lineHeight = style.lineHeight ? style.lineHeight * scale : ascent + descent;
  const leading = lineHeight - ascent - descent;
  // When a line is too low for its font, Android removes as much above the letters as below them.
  // iOS removes it all above them.
  const baseline = ascent + (isIos && leading < 0 ? leading : leading / 2);
  return { fontSize, lineHeight, baseline };
}

function widthOf(text: string, style: Props, fontScale: number): number {
  const font = fontOf(style.fontFamily);
  const unit = metricsOf(style, fontScale).fontSize / font.unitsPerEm;
  let width = 0;
  for (const sign of text.replaceAll(SOFT_HYPHEN, ""))
    width +=
      font.glyphForCodePoint(sign.codePointAt(0)!).advanceWidth * unit + (style.letterSpacing ?? 0);
  return width;
}

type Line = { spans: Span[]; width: number };

/** Breaks a text into lines, using the glyph widths of the app's font files. */
export function layOutText(node: ShadowNode, room: number, fontScale: number) {
  const lines: Line[] = [{ spans: [], width: 0 }];
  let lineHeight = 0;
  let brokenWord: string | undefined;
  const put = (span: Span, width: number, visibleWidth = width) => {
    const last = lines[lines.length - 1];
    const isFull = last.width > 0 && last.width + visibleWidth > room + 0.5;
    const line = isFull ? { spans: [], width: 0 } : last;
    if (isFull) lines.push(line);
    line.spans.push(span);
    line.width += width;
  };
  for (const span of spansOf(node)) {
    const { style, text, inline } = span;
    lineHeight = Math.max(lineHeight, metricsOf(style, fontScale).lineHeight);
    if (inline)
      put(span, typeof inline.props.width === "number" ? inline.props.width : INLINE_WIDTH);
    for (const word of text.split(/(?<=[ \n\u00ad-])|(?=\n)/)) {
      const visibleWidth = widthOf(word.trimEnd(), style, fontScale);
      if (word === "\n") lines.push({ spans: [], width: 0 });
      else if (visibleWidth <= room + 0.5)
        put({ style, text: word }, widthOf(word, style, fontScale), visibleWidth);
      else {
        brokenWord = word;
        for (const sign of word) put({ style, text: sign }, widthOf(sign, style, fontScale));
      }
    }
  }
  const shown = lines.slice(0, node.props.numberOfLines || Infinity);
  return {
    lines: shown,
    lineHeight,
    isCutOff: shown.length < lines.length,
    /** A word that is wider than the text's box, and so breaks without a hyphen. */
    brokenWord,
    width: Math.min(Math.ceil(Math.max(...lines.map((line) => line.width))), room),
    height: shown.length * lineHeight,
  };
}
