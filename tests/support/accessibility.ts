import axe from "axe-core";
import type { Page } from "playwright-core";

/** Waits until all animations have ended, except those that loop. */
const settle = (page: Page) =>
  page.evaluate(() => {
    const passing = document
      .getAnimations()
      .filter(({ effect }) => Number.isFinite(effect?.getComputedTiming().endTime));
    return Promise.allSettled(passing.map(({ finished }) => finished)).then(() => undefined);
  });

/** Waits until dialogs have opened, because a dialog gets its role only when its animation ends. */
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

/** Returns axe's serious accessibility findings for the page, except for colour contrast. */
export async function seriousFindings(page: Page): Promise<string[]> {
  await settle(page);
  await dialogsStand(page);
  await page.evaluate(axe.source);
  const findings = await runAxe(page);
  if (!findings.some((finding) => finding.includes("aria-modal"))) return findings;
  // A dialog may have started opening during the accessibility check, so the check is repeated
  // after the dialog's animation.
  await settle(page);
  await dialogsStand(page);
  return runAxe(page);
}
