import { execFileSync } from "node:child_process";
import type { BrowserContext, Page } from "playwright-core";
import { settingsFor } from "../config/settings";

const ADDRESS = "https://database.test/";

/** Bundles a small page with the object database alone; every page of the context can open it. */
export async function serveDatabasePage(context: BrowserContext): Promise<() => Promise<Page>> {
  const script = execFileSync(
    "node_modules/.bin/esbuild",
    [
      "tests/pages/database.ts",
      "--bundle",
      "--format=iife",
      "--define:process.env.NODE_ENV='test'",
    ],
    { maxBuffer: 64 * 1024 * 1024 },
  );
  const settings = JSON.stringify(settingsFor("vanta", "https://database.test"));
  const body = `<!doctype html><script>var __settings = ${settings};\n${script}</script>`;
  await context.route(ADDRESS, (route) => route.fulfill({ contentType: "text/html", body }));
  return async () => {
    const page = await context.newPage();
    await page.goto(ADDRESS);
    return page;
  };
}
