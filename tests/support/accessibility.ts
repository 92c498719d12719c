import axe from "axe-core";
import type { Page } from "playwright-core";

/** What moves for ever is not waited for. */
const settle = (page: Page) =>
  page.evaluate(() => {
    const passing = document
      .getAnimations()
      .filter(({ effect }) => Number.isFinite(effect?.getComputedTiming().endTime));
    return Promise.allSettled(passing.map(({ finished }) => finished)).then(() => undefined);
  });

/** On its way in, a dialog has no role yet; it gets one at the end of its last frame. */
const dialogsStand = (page: Page) =>
  page
    .waitForFunction(() => !document.querySelector("[aria-modal]:not([role])"), null, {
      timeout: 2000,
    })
    .catch(() => undefined);

const runAxe = (page: Page) =>
  page.evaluate(() =>
    (globalThis as unknown as { axe: typeof axe }).axe
      .run(document, { rules: { "color-contrast": { enabled: false } } })
      .then(({ violations }) =>
        violations
          .filter(({ impact }) => impact === "serious" || impact === "critical")
          .map(({ id, nodes }) => `${id}: ${nodes[0].html.slice(0, 200)}`),
      ),
  );

/** What would keep somebody from using the page: serious findings, colour contrast left out. */
export async function seriousFindings(page: Page): Promise<string[]> {
  await settle(page);
  await dialogsStand(page);
  await page.evaluate(axe.source);
  const findings = await runAxe(page);
  if (!findings.some((finding) => finding.includes("aria-modal"))) return findings;
  // A dialog may have come in meanwhile: it is judged once it stands.
  await settle(page);
  await dialogsStand(page);
  return runAxe(page);
}
