import { execSync } from "node:child_process";
import { closeAll } from "../tests/support/harness";
import { benchContent } from "./bench/content";
import { benchData } from "./bench/data";
import { benchDrawing } from "./bench/drawing";
import { benchLists } from "./bench/lists";
import type { Measure } from "./bench/measure";
import { benchReading } from "./bench/reading";
import { benchStart } from "./bench/start";

/**
 * Prints each measurement beside its budget, and fails when a budget is exceeded. Machines differ,
 * so the app is compared with simple reference pages in the same run. Set DIST to measure an
 * existing build. Run this on an otherwise idle machine.
 */
async function main() {
  if (!process.env.DIST) execSync("npm run build", { stdio: ["ignore", "ignore", "inherit"] });
  const broken: Measure[] = [];
  for (const bench of [
    benchContent,
    benchData,
    benchDrawing,
    benchStart,
    benchReading,
    benchLists,
  ]) {
    for (const measure of await bench()) {
      const isKept = measure.measured <= measure.budget;
      if (!isKept) broken.push(measure);
      console.log(describe(measure, isKept));
    }
    // Browser pages that one benchmark leaves open would slow down the next benchmark.
    await closeAll();
  }
  console.log(broken.length === 0 ? "All budgets hold" : `Broken budgets: ${broken.length}`);
  process.exitCode = broken.length === 0 ? 0 : 1;
}

function describe({ name, measured, budget, unit, figures }: Measure, isKept: boolean): string {
  const digits = measured < 10 ? 2 : 0;
  const value = `${measured.toFixed(digits)} ${unit}`.trim().padStart(12);
  const line = `${isKept ? "ok    " : "BROKEN"} ${name.padEnd(56)}${value}  of ${budget} ${unit}`;
  return figures ? `${line}  (${figures})` : line.trim();
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
