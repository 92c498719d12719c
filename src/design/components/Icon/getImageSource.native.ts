import { renderToImageAsync } from "expo-font";
import glyphs from "@/resources/icons/glyphs.json";
import type { IconName } from "../../theme/icons";

export async function getImageSource(name: IconName, size: number, color: string) {
  const glyph = String.fromCodePoint(glyphs[name]);
  return renderToImageAsync(glyph, { fontFamily: "icomoon", size, color });
}
