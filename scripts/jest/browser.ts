import { TextEncoder } from "node:util";
import { settingsFor } from "../../config/settings";

// What jsdom lacks and the page has before the app loads.
globalThis.__settings = settingsFor(
  process.env.BRAND === "lumeo" ? "lumeo" : "vanta",
  "http://localhost",
);
globalThis.TextEncoder ??= TextEncoder;
// For the storage, which takes texts only.
globalThis.structuredClone ??= (value: unknown) => value;
window.matchMedia ??= (query) =>
  ({
    matches: false,
    media: query,
    addEventListener() {},
    removeEventListener() {},
  }) as unknown as MediaQueryList;
Object.defineProperty(window, "innerWidth", { value: 390, writable: true });
Object.defineProperty(window, "innerHeight", { value: 844, writable: true });
