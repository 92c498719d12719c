import type { ImageURISource } from "react-native";
import glyphs from "@/resources/icons/glyphs.json";
import type { IconName } from "../../theme/icons";

/** Renders an icon to an image, for APIs that take an image source instead of an element. */
export async function getImageSource(
  name: IconName,
  size: number,
  color: string,
): Promise<ImageURISource> {
  const scale = window.devicePixelRatio;
  const font = `${size * scale}px icomoon`;
  const glyph = String.fromCodePoint(glyphs[name]);
  await document.fonts.load(font, glyph);

  const canvas = document.createElement("canvas");
  const context = canvas.getContext("2d");
  if (!context) throw new Error("This browser draws no images");
  context.font = font;
  canvas.width = Math.ceil(context.measureText(glyph).width);
  canvas.height = Math.ceil(size * scale);
  // Resizing a canvas resets its context, so the font is set again.
  context.font = font;
  context.fillStyle = color;
  context.textBaseline = "middle";
  context.fillText(glyph, 0, canvas.height / 2);
  return { uri: canvas.toDataURL(), width: canvas.width / scale, height: size };
}
