import { readdirSync } from "node:fs";
import { join } from "node:path";
import type { Font } from "fontkit";
import { host } from "./host";

/** The app's font files by family name. */
export const FONT_FILES = new Map(
  ["fonts", "icons"]
    .map((name) => join(__dirname, "../../src/resources", name))
    .flatMap((folder) =>
      readdirSync(folder)
        .filter((file) => file.endsWith(".ttf"))
        .map((file) => [file.replace(".ttf", ""), join(folder, file)] as const),
    ),
);

/**
 * The font that device tests use to measure text that a real device would set in its system font.
 */
export const SYSTEM_FONT = "OpenSans-Regular";

const fonts = new Map<string, Font>();

export function fontOf(family = SYSTEM_FONT): Font {
  const known = fonts.get(family);
  if (known) return known;
  const font = host.openFont(FONT_FILES.get(family) ?? FONT_FILES.get(SYSTEM_FONT)!);
  fonts.set(family, font);
  return font;
}
