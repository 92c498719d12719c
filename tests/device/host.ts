import type { Host } from "./jest/environment";

/** The Jest environment sets the global `host`, and the Jest project sets `PLATFORM`. */
export const { host, PLATFORM: platform } = globalThis as unknown as {
  host: Host;
  PLATFORM: "android" | "ios";
};

export const isIos = platform === "ios";
