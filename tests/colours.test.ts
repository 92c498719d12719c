import { closeAll, openApp } from "./support/harness";

afterAll(closeAll);

test.each([
  ["light", undefined, "rgb(255, 255, 255)"],
  ["dark", undefined, "rgb(30, 34, 37)"],
  ["light", "dark", "rgb(30, 34, 37)"],
  ["dark", "light", "rgb(255, 255, 255)"],
] as const)(
  "system %s, reader's choice %s: right from the first frame",
  async (scheme, choice, colour) => {
    const { page } = await openApp({
      scheme,
      before: async ({ page: fresh }) => {
        // The app's scripts are blocked, so the page shows what it paints before the app starts.
        await fresh.route("**/_expo/**", (route) => route.abort());
        await fresh.addInitScript((kept) => {
          if (kept) localStorage.setItem("colorScheme", kept);
        }, choice);
      },
    });
    expect(await page.evaluate(() => getComputedStyle(document.body).backgroundColor)).toBe(colour);
    await page.locator("#splash", { hasText: "Vanta" }).waitFor();
  },
);
