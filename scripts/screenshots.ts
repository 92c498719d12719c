/**
 * Takes the README's pictures of the running app and writes them to docs/pictures:
 *   npm run build && npx tsx scripts/screenshots.ts
 */
import { mkdirSync } from "node:fs";
import { type AppOptions, closeAll, getBrowser, openApp, ready } from "../tests/support/harness";
import { logIn } from "../tests/support/login";

const FOLDER = "docs/pictures";
/** The width in pixels of one row of screenshots in the README. */
const WIDTH = 1400;

const ROWS: Record<string, AppOptions[]> = {
  phones: [
    { brand: "vanta", path: "/" },
    { brand: "lumeo", path: "/blogOrArticle/20803" },
    { brand: "vanta", path: "/issue/101", scheme: "dark" },
    { brand: "lumeo", path: "/Portfolio?urn=urn:portfolio:1" },
  ],
  tablets: [
    { brand: "lumeo", path: "/News/Headlines", device: "tablet" },
    { brand: "vanta", path: "/Mirelo", device: "tablet" },
  ],
};

/** Takes a screenshot of the app as a subscriber sees it, and returns the image as a data URL. */
async function takeScreenshot({ path = "/", ...options }: AppOptions): Promise<string> {
  const context = { locale: options.brand === "lumeo" ? "fr-BE" : "nl-BE" };
  const { page, origin, services } = await openApp({ ...options, context, consent: true });
  await ready(page).waitFor();
  await logIn(page, "noor");
  await services.switch({ match: "/gampad/", status: 204 });
  await page.goto(origin + path, { waitUntil: "networkidle" });
  const picture = await page.screenshot({ animations: "disabled" });
  await page.context().close();
  return `data:image/png;base64,${picture.toString("base64")}`;
}

async function main() {
  mkdirSync(FOLDER, { recursive: true });
  const page = await (await getBrowser()).newPage();
  for (const [name, screens] of Object.entries(ROWS)) {
    const pictures: string[] = [];
    for (const screen of screens) pictures.push(await takeScreenshot(screen));
    await page.setContent(`
      <style>
        main { display: flex; gap: 24px; padding: 24px; width: ${WIDTH - 48}px; background: #e4e6e9 }
        img { flex: 1; min-width: 0; border-radius: 14px }
      </style>
      <main>${pictures.map((picture) => `<img src="${picture}">`).join("")}</main>`);
    await page.locator("main").screenshot({ path: `${FOLDER}/${name}.jpg`, quality: 80 });
  }
}

main().finally(closeAll);
