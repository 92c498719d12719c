import { spawn } from "node:child_process";
import { readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, relative } from "node:path";
import { provideBrowser } from "../tests/support/browser";

/**
 * Runs every check that must pass before a change is merged. Independent steps run in parallel, and
 * each step's output is printed when it ends.
 */
const results = join(tmpdir(), `test-results-${process.pid}`);
const ENVIRONMENT = { ...process.env, EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1", CI: "1" };

async function step(name: string, command: string, env: Record<string, string> = {}) {
  const start = Date.now();
  const output: Buffer[] = [];
  const code = await new Promise<number | null>((done) => {
    const child = spawn(command, { shell: true, env: { ...ENVIRONMENT, ...env } });
    child.stdout.on("data", (data) => output.push(data));
    child.stderr.on("data", (data) => output.push(data));
    child.on("close", done);
  });
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`\n=== ${name}: ${code === 0 ? "ok" : "FAILED"} (${seconds} s)`);
  if (code !== 0 || name.endsWith("tests")) console.log(Buffer.concat(output).toString());
  return code === 0;
}

interface JestFile {
  name: string;
  assertionResults: { status: string; fullName: string; failureMessages: string[] }[];
}

/** Returns a line for each failed test: its file, its name and the first line of its error. */
const failuresOf = ({ name, assertionResults }: JestFile) =>
  assertionResults
    .filter(({ status }) => status === "failed")
    .map(({ fullName, failureMessages: [error = ""] }) =>
      [relative(".", name), fullName, error.split("\n")[0]].join(": "),
    );

function jest(name: string, projects: string, env?: Record<string, string>) {
  const file = `${results}-${projects.replace(" ", "-")}.json`;
  // Each browser runs several processes, so the browser tests use fewer workers than there are
  // cores.
  const workers = projects === "browser" ? "--maxWorkers=40%" : "";
  const command = `npx jest --selectProjects ${projects} ${workers} --json --outputFile=${file}`;
  // Jest writes its JSON report to the file and to stdout, so stdout is discarded.
  return step(name, `${command} >/dev/null`, env).then((ok) => {
    const { numPassedTests, numFailedTests, testResults } = JSON.parse(readFileSync(file, "utf8"));
    rmSync(file);
    return {
      ok: ok && numPassedTests > 0,
      passed: numPassedTests,
      failed: numFailedTests,
      failures: (testResults as JestFile[]).flatMap(failuresOf),
    };
  });
}

async function main() {
  const CHROME = provideBrowser();
  const bundle = (platform: string) =>
    step(
      `${platform} bundle`,
      `npx expo export --platform ${platform} --output-dir ${results}-${platform}`,
    ).finally(() => rmSync(`${results}-${platform}`, { recursive: true, force: true }));

  const [checked, units, built] = await Promise.all([
    step("lint and types", "npm run check"),
    jest("unit tests", "app services"),
    step("browser build", "npm run build"),
  ]);
  const pages = built
    ? await jest("browser tests", "browser", { CHROME })
    : { ok: false, passed: 0, failed: 0, failures: [] };
  // The device tests and the Android and iOS bundle builds run last, because they would slow down
  // the browser tests.
  const [devices, bundled] = await Promise.all([
    jest("device tests", "android ios"),
    bundle("android").then(async (android) => (await bundle("ios")) && android),
  ]);

  const total = (count: "passed" | "failed") => units[count] + pages[count] + devices[count];
  // Repeated at the end, because the steps' output is long.
  console.log([units, pages, devices].flatMap(({ failures }) => failures).join("\n"));
  console.log(`\n${total("passed")} passed, ${total("failed")} failed`);
  const ok = [checked, units.ok, built, pages.ok, devices.ok, bundled].every(Boolean);
  process.exit(ok ? 0 : 1);
}

main();
