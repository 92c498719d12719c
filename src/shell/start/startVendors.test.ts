import { settingsFor } from "../../../config/settings";

const settings = settingsFor("vanta", "http://localhost");

/**
 * Starts the third-party SDKs in the given environment, with monitoring left unconfigured and a
 * push service that fails.
 */
async function start(environment: string) {
  globalThis.__settings = {
    ...settings,
    build: { ...settings.build, ENVIRONMENT: environment, DYNATRACE_APPLICATION_ID: "" },
  };
  jest.resetModules();
  jest.spyOn(console, "debug").mockImplementation();
  const { RealmLog } = require("@/core/log/RealmLog") as typeof import("@/core/log/RealmLog");
  const { epaper } =
    require("@/platform/vendors/epaper") as typeof import("@/platform/vendors/epaper");
  const { push } = require("@/platform/vendors/push") as typeof import("@/platform/vendors/push");
  const create = jest.spyOn(RealmLog, "create").mockReturnValue();
  const takeOff = jest.spyOn(push, "takeOff").mockRejectedValue(new Error("down"));
  const setLanguageCode = jest.spyOn(epaper, "setLanguageCode");
  const { startVendors } = require("./startVendors") as typeof import("./startVendors");
  startVendors();
  await new Promise((resolve) => setTimeout(resolve, 0));
  return { create, takeOff, setLanguageCode };
}

const { log } = console;
afterEach(() => {
  console.log = log;
  jest.restoreAllMocks();
});

test("a failing vendor does not stop the others", async () => {
  const { takeOff, setLanguageCode } = await start("production");
  expect(setLanguageCode).toHaveBeenCalledWith("nl");
  expect(takeOff).toHaveBeenCalledTimes(1);
  expect(console.log).toBe(log);
});

test("a beta build keeps each line of the console as one record", async () => {
  const { create } = await start("beta_prod");
  console.log("a", "b", 3);
  expect(create.mock.calls).toEqual([["log", { message: "a", optional: ["b", 3] }]]);
});
