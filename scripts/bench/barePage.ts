import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { closeAll, getBrowser, startServices, WINDOWS } from "../../tests/support/harness";
import { bundlePage } from "../../tests/support/servePage";
import { median } from "./measure";
import { reopen } from "./reader";

const ROUNDS = 9;
/** The browser must load a script this many times before it caches the compiled code. */
const VISITS = 3;

/**
 * Returns the milliseconds until a minimal react-native-web page shows twelve texts. The page is
 * served and measured in the same way as the app.
 */
export async function timeBarePage(): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), "bare-page-"));
  try {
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

    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const { page: bare } = await reopen({ page, origin });
      times.push(await bare.evaluate(() => window.homeTime ?? Number.NaN));
      await bare.close();
    }
    return median(times);
  } finally {
    await closeAll();
    rmSync(folder, { recursive: true });
  }
}
