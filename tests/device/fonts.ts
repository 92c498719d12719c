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

/** This family takes the place of the system's font. */
export const SYSTEM_FONT = "OpenSans-Regular";
