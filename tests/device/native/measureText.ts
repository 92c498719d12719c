import { FONT_FILES } from "../fonts";
import { layOutText } from "../text";
import { type Props, type ShadowNode, spansOf } from "../views";
import { phone, report } from "./process";

const SYSTEM_FAMILIES = /^(System|sans-serif.*|monospace|Menlo|Courier)$/;

/**
 * Reports a test problem when a text's font is missing, or when text in one of the app's fonts is
 * styled bold or italic. Each font file is a family with one face, so Android would fall back to
 * the system font.
 */
function checkFace({ fontFamily = "System", fontWeight, fontStyle }: Props, text: string) {
  const isOurs = FONT_FILES.has(fontFamily);
  if (!isOurs && !SYSTEM_FAMILIES.test(fontFamily)) report(`The app has no font ${fontFamily}`);
  const isStyled = /bold|[7-9]00/.test(String(fontWeight)) || fontStyle === "italic";
  if (isStyled && isOurs && text.trim())
    report(`${fontFamily} has no bold or italic face: "${text.slice(0, 30)}"`);
}

export function measureText(node: ShadowNode, room: number) {
  for (const { style, text } of spansOf(node)) checkFace(style, text);
  const { width, height } = layOutText(node, room, phone.window.fontScale);
  return { width, height };
}
