import type { Font } from "fontkit";
import { TestEnvironment } from "jest-environment-node";
import type { Page } from "playwright-core";
import { generateNativeCode } from "./generateNativeCode";

/**
 * Gives device tests the local services and Yoga from outside Jest's sandbox. Neither can run
 * inside it, where packages resolve as on a device and only Hermes's globals exist.
 */
async function loadHost() {
  const load = (path: string) => require("tsx/cjs/api").require(path, __filename);
  const harness: typeof import("../../support/harness") = load("../../support/harness.ts");
  const { READERS }: typeof import("../../support/login") = load("../../support/login.ts");
  const { default: config }: typeof import("../../../app.config") = load("../../../app.config.ts");
  let page: Page | undefined;
  return {
    harness,
    READERS,
    nativeCode: await generateNativeCode(config),
    yoga: await import("yoga-layout"),
    Sqlite: require("libsql") as typeof import("libsql"),
    openFont: require("fontkit").openSync as (file: string) => Font,
    async screenshot(address: string, width: number, height: number, path: string) {
      page ??= await (await harness.getBrowser()).newPage();
      await page.setViewportSize({ width, height });
      await page.goto(address);
      await page.screenshot({ path });
    },
    /** The exceptions, warnings and rejected native calls that have occurred in the test so far. */
    problems: [] as string[],
  };
}

export type Host = Awaited<ReturnType<typeof loadHost>>;

export default class DeviceEnvironment extends TestEnvironment {
  override customExportConditions = ["require", "react-native"];
  private host?: Host;

  private readonly onRejection = (error: unknown) =>
    this.host?.problems.push(
      `Unhandled rejection: ${(error as Error | undefined)?.stack ?? error}`,
    );

  override async setup() {
    await super.setup();
    this.host = await loadHost();
    this.global.host = this.host;
    process.on("unhandledRejection", this.onRejection);
  }

  override async teardown() {
    process.off("unhandledRejection", this.onRejection);
    await this.host?.harness.closeAll();
    await super.teardown();
  }
}
