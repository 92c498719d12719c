import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { readRelease } from "../config/release";
import { settingsScript } from "../config/settings";

/**
 * The last step of the browser build: writes the release's settings into the built folder.
 *   SETTINGS=release.json npx tsx scripts/writeSettings.ts dist
 * Without SETTINGS there is nothing to write, as the local services answer /settings.js themselves.
 */
const [folder] = process.argv.slice(2);
const file = process.env.SETTINGS;
if (file) writeFileSync(join(folder, "settings.js"), settingsScript(readRelease(file)));
