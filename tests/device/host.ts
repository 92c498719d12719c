import type { Host } from "./jest/environment";

/** The Jest project and its environment set these two globals. */
export const { host, PLATFORM: platform } = globalThis as unknown as {
  host: Host;
  PLATFORM: "android" | "ios";
};

export const isIos = platform === "ios";
