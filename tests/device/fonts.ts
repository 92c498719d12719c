import { readdirSync } from "node:fs";
import { join } from "node:path";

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
