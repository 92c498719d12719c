import axe from "axe-core";
import type { Page } from "playwright-core";

/** What would keep somebody from using the page: serious findings, colour contrast left out. */
export async function seriousFindings(page: Page): Promise<string[]> {
  await page.evaluate(axe.source);
  return page.evaluate(() =>
    (globalThis as unknown as { axe: typeof axe }).axe
      .run(document, { rules: { "color-contrast": { enabled: false } } })
      .then(({ violations }) =>
        violations
          .filter(({ impact }) => impact === "serious" || impact === "critical")
          .map(({ id, nodes }) => `${id}: ${nodes[0].html.slice(0, 200)}`),
      ),
  );
}
