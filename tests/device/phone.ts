import { mkdtempSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Cookie } from "@preeternal/react-native-cookie-manager";
import { settingsFor } from "../../config/settings";
import type { AppOptions } from "../support/harness";
import { host, isIos } from "./host";

export type PhoneOptions = Pick<AppOptions, "brand" | "device" | "scheme" | "fontScale">;

/** Creates the simulated phone or tablet, whose state survives a restart of the app. */
export function createPhone(options: PhoneOptions, origin: string) {
  const { brand = "vanta", device = "phone", scheme = "light", fontScale = 1 } = options;
  const isTablet = device === "tablet";
  const local = settingsFor(brand, origin);
  // The request timeout is raised, because Jest compiles each file when it is first required, which
  // would make the app's startup requests time out.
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
    /**
     * The safe area insets. The simulated Android phone has the three-button navigation bar, which
     * gives the largest bottom inset.
     */
    insets: { top: isIos && !isTablet ? 47 : 24, bottom: isIos ? 34 : 48, left: 0, right: 0 },
    timeZone: "Europe/Brussels",
    /** The phone's language, by whose rules Android writes capitals. */
    language: "nl",
    /** The temporary folder for the simulated device's databases and files. */
    folder: mkdtempSync(join(tmpdir(), "device-")),
    secrets: new Map<string, string>(),
    /** Whether the key that encrypts the secrets is damaged, so that none can be read or written. */
    hasDamagedKey: false,
    /** The simulated cookie stores. Android has only one; iOS has a separate one for web views. */
    cookies: { webView: [] as Cookie[], foundation: [] as Cookie[] },
    /** The permissions that the app has requested. The simulated reader grants them all. */
    permissions: new Set<"notifications" | "tracking">(),
    shortcuts: [] as { id: string; title: string }[],
    /** The home screen shortcut that launches the app, if any. */
    launchShortcut: undefined as { id: string } | undefined,
    /** The link that launches the app, if any. */
    launchLink: undefined as string | undefined,
    /** The titles of the system alerts shown so far. */
    alerts: [] as string[],
    /** What becomes of each page that a web view starts to load. */
    webPages: "load" as "load" | "getNoAnswer" | "endTheirProcess",
    /** Whether VoiceOver or TalkBack is on. */
    hasScreenReader: false,
    /** Whether a phone call holds the sound. */
    isInCall: false,
    /** The file name of a video that can't be loaded. */
    brokenVideo: undefined as string | undefined,
    /** The hosts whose links open the app. */
    linkHosts: [] as string[],
    /** On Android: the package of the reader's browser, if it can open pages for other apps. */
    browser: "test.browser" as string | undefined,
    /** On Android: the page in the task that the browser has beside the app's, if it has one. */
    browserTask: undefined as string | undefined,
    /** Whose name and password the reader enters on the login pages. */
    reader: "noor" as keyof typeof host.READERS,
    /** Whether the reader presses the cancel button on the login pages, instead of logging in. */
    cancelsLogin: false,
    /**
     * On Android: whether the reader leaves the login pages, which can live on in the browser. Then
     * `leftPages` holds their address.
     */
    leavesLogin: false,
    leftPages: undefined as string | undefined,
    /**
     * A log of the app's calls to native functions that have no simulation, as [name,
     * ...arguments].
     */
    calls: [] as [string, ...unknown[]][],
  };
}

export type Phone = ReturnType<typeof createPhone>;
