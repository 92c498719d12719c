import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { getBrowser, startServices, WINDOWS } from "../../tests/support/harness";
import { bundlePage } from "../../tests/support/servePage";
import { reopen } from "./reader";

/** The browser must load a script this many times before it caches the compiled code. */
const VISITS = 3;

/**
 * Returns a function that opens a minimal react-native-web page and returns the milliseconds until
 * it shows twelve texts. The page is served and measured in the same way as the app. It is opened in
 * turns with the app, because the speed of a machine can change within minutes.
 */
export async function openBarePage(): Promise<() => Promise<number>> {
  const folder = mkdtempSync(join(tmpdir(), "bare-page-"));
  process.once("exit", () => rmSync(folder, { recursive: true }));
  writeFileSync(
    join(folder, "page.00000000.js"),
    bundlePage("scripts/bench/pages/barePage", "production", "--minify"),
  );
  writeFileSync(
    join(folder, "index.html"),
    `<!doctype html><div id="root"></div><script src="/page.00000000.js"></script>`,
  );
  const { origin } = await startServices("vanta", folder);
  const context = await (await getBrowser()).newContext({ viewport: WINDOWS.phone });
  const page = await context.newPage();
  for (let visit = 0; visit < VISITS; visit++) await page.goto(origin);
  return async () => {
    const { page: bare } = await reopen({ page, origin });
    const time = await bare.evaluate(() => window.homeTime ?? Number.NaN);
    await bare.close();
    return time;
  };
}
