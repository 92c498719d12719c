import type { Font } from "fontkit";
import { FONT_FILES, SYSTEM_FONT } from "../fonts";
import { host } from "../host";
import { metricsOf, type Props, type ShadowNode, spansOf } from "../views";
import { phone, report } from "./process";

const SYSTEM_FAMILIES = /^(System|sans-serif.*|monospace|Menlo|Courier)$/;
/** The default width of a view that is nested in a text and has no width of its own. */
const INLINE_WIDTH = 40;

const fonts = new Map<string, Font>();

function fontOf(family = SYSTEM_FONT): Font {
  if (!fonts.has(family)) {
    const file = FONT_FILES.get(family);
    if (!file && !SYSTEM_FAMILIES.test(family)) report(`The app has no font ${family}`);
    fonts.set(family, host.openFont(file ?? FONT_FILES.get(SYSTEM_FONT)!));
  }
  return fonts.get(family)!;
}

function widthOf(text: string, style: Props): number {
  const font = fontOf(style.fontFamily);
  const unit = metricsOf(style, phone.window.fontScale).fontSize / font.unitsPerEm;
  let width = 0;
  for (const sign of text)
    width +=
      font.glyphForCodePoint(sign.codePointAt(0)!).advanceWidth * unit + (style.letterSpacing ?? 0);
  return width;
}

/**
 * Reports a test problem when text in one of the app's fonts is styled bold or italic. Each font
 * file is a family with one face, so Android would fall back to the system font.
 */
function checkFace({ fontFamily = "", fontWeight, fontStyle }: Props, text: string) {
  const isStyled = /bold|[7-9]00/.test(String(fontWeight)) || fontStyle === "italic";
  if (isStyled && FONT_FILES.has(fontFamily) && text.trim())
    report(`${fontFamily} has no bold or italic face: "${text.slice(0, 30)}"`);
}

/** Measures a text that wraps between words, using the glyph widths of the app's font files. */
export function measureText(node: ShadowNode, room: number) {
  let [lines, line, widest, lineHeight] = [1, 0, 0, 0];
  for (const { style, text, inline } of spansOf(node)) {
    checkFace(style, text);
    lineHeight = Math.max(lineHeight, metricsOf(style, phone.window.fontScale).lineHeight);
    if (inline) line += typeof inline.props.width === "number" ? inline.props.width : INLINE_WIDTH;
    for (const word of text.split(/(?<=[ \n-])|(?=\n)/)) {
      const width = widthOf(word.trimEnd(), style);
      if (word === "\n" || (line && line + width > room + 0.5)) [lines, line] = [lines + 1, 0];
      if (room > 0 && width > room + 0.5) lines += Math.ceil(width / room) - 1;
      if (word !== "\n") line += widthOf(word, style);
      widest = Math.max(widest, line);
    }
  }
  return {
    width: Math.min(Math.ceil(widest), room),
    height: Math.min(lines, node.props.numberOfLines || Infinity) * lineHeight,
  };
}
