import type { StartParameter } from "./types";

/** In the browser, screens have URLs and the back button moves between them. */
export const hasAddressBar = true;
export const readAddressBar = () => window.location.pathname + window.location.search;

const KEY = "startParameters";
const NAMES: StartParameter[] = ["os", "device", "fontScale", "scheme"];

/**
 * Reads the overrides in the URL, such as `?os=ios&device=tablet&fontScale=2`. They are kept for
 * the life of the tab, so that they survive links and reloads.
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
