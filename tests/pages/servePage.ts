import { execFileSync } from "node:child_process";
import type { BrowserContext, Page } from "playwright-core";
import { settingsFor } from "../../config/settings";

const ADDRESS = "https://page.test/";

/** Bundles one of the small pages in this folder, which every tab of the context can then open. */
export async function servePage(
  context: BrowserContext,
  name: string,
): Promise<() => Promise<Page>> {
  const options = ["--bundle", "--format=iife", "--define:process.env.NODE_ENV='production'"];
  const script = execFileSync("node_modules/.bin/esbuild", [`tests/pages/${name}.ts`, ...options]);
  const settings = JSON.stringify(settingsFor("vanta", "https://page.test"));
  const body = `<!doctype html><script>var __settings = ${settings};\n${script}</script>`;
  await context.route(ADDRESS, (route) => route.fulfill({ contentType: "text/html", body }));
  return async () => {
    const page = await context.newPage();
    await page.goto(ADDRESS);
    return page;
  };
}
