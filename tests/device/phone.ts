import { mkdtempSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Cookie } from "@preeternal/react-native-cookie-manager";
import { settingsFor } from "../../config/settings";
import type { AppOptions } from "../support/harness";
import { host, isIos } from "./host";

export type PhoneOptions = Pick<AppOptions, "brand" | "device" | "scheme" | "fontScale">;

/** The phone or tablet with the app installed on it. All of this outlives a restart of the app. */
export function createPhone(options: PhoneOptions, origin: string) {
  const { brand = "vanta", device = "phone", scheme = "light", fontScale = 1 } = options;
  const isTablet = device === "tablet";
  const local = settingsFor(brand, origin);
  // Jest compiles each file when it is first required, which would use up the start's deadline.
  const settings = {
    ...local,
    build: { ...local.build, REQUEST_TIMEOUT: "600000" } as typeof local.build,
  };
  return {
    brand,
    settings,
    isTablet,
    scheme,
    window: { ...host.harness.WINDOWS[device], scale: 3, fontScale },
    /** Android has its bar of three buttons, which is the highest one. */
    insets: { top: isIos && !isTablet ? 47 : 24, bottom: isIos ? 34 : 48, left: 0, right: 0 },
    /** Holds the app's databases and files. */
    folder: mkdtempSync(join(tmpdir(), "device-")),
    secrets: new Map<string, string>(),
    /** Android has one cookie store. On iOS, web views read `webView` only. */
    cookies: { webView: [] as Cookie[], foundation: [] as Cookie[] },
    /** The permissions that the system has asked the reader for, who grants them all. */
    permissions: new Set<"notifications" | "tracking">(),
    shortcuts: [] as { id: string; title: string }[],
    /** The shortcut with which the reader opens the app. */
    launchShortcut: undefined as { id: string } | undefined,
    /** The titles of the system alerts shown so far. */
    alerts: [] as string[],
    /** Whether the reader presses the cancel button on the login pages, instead of logging in. */
    cancelsLogin: false,
    /** What the app asked of the native modules that only listen, as [name, ...arguments]. */
    calls: [] as [string, ...unknown[]][],
  };
}

export type Phone = ReturnType<typeof createPhone>;
