import type { StartParameter } from "./types";

/** Screens have addresses here, and the browser's back button moves between them. */
export const hasAddressBar = true;
export const readAddressBar = () => window.location.pathname + window.location.search;

const KEY = "startParameters";
const NAMES: StartParameter[] = ["os", "device", "fontScale", "scheme"];

/**
 * What the address of the browser build may set for a run: `?os=ios&device=tablet&fontScale=2`.
 * They stay for the tab's life, so that following links and reloading keep them.
 */
function read(): Partial<Record<StartParameter, string>> {
  if (typeof window === "undefined" || !window.location) return {};
  const address = new URLSearchParams(window.location.search);
  const given = Object.fromEntries(
    NAMES.flatMap((name) => {
      const value = address.get(name);
      return value ? [[name, value]] : [];
    }),
  );
  try {
    const kept = JSON.parse(window.sessionStorage.getItem(KEY) ?? "{}");
    const all = { ...kept, ...given };
    window.sessionStorage.setItem(KEY, JSON.stringify(all));
    return all;
  } catch {
    return given;
  }
}

const parameters = read();

export function startParameter(name: StartParameter): string | undefined {
  return parameters[name];
}
